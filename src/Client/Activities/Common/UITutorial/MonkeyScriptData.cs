using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Banks = Client.FMOD.Banks;
using Parameters = System.Collections.Generic.Dictionary<
    Tech.Localisation.Language,
    System.Collections.Generic.List<Tech.General.Pair<Tech.FMOD.FMODEventParameter, Client.Activities.Common.UITutorial.MonkeyScriptData.ParameterValue>>>;

namespace Client.Activities.Common.UITutorial;

/// <summary>One line of a tutor script: the monkey's words, and the animation that he plays meanwhile.</summary>
public sealed partial class MonkeyScriptData(
    int id, string learningCategory, string tutorialCategory, string? audio, Parameters audioParameter, string animation)
{
    public const string LocalPath = "Common/Data";

    /// <summary>The facts about the game that a parameter of a voice event can depend on.</summary>
    public enum ParameterValue
    {
        ActivityNPCGender,
        PlayerGender,
        ActivityVariation,
    }

    public int ID { get; } = id;

    public string LearningCategory { get; } = learningCategory;

    public string TutorialCategory { get; } = tutorialCategory;

    /// <summary>The name of the voice event in each language's bank; null for a line without words.</summary>
    public string? Audio { get; } = audio;

    public Parameters AudioParameter { get; } = audioParameter;

    /// <summary>The name of a state of the monkey's animator.</summary>
    public string Animation { get; } = animation;

    /// <summary>Starts to load a script.</summary>
    /// <returns>A transient that ends when the script has loaded, and the list that then holds its lines.</returns>
    public static Pair<Transient, List<MonkeyScriptData>> LoadJSON(object assetKey)
    {
        var loading = new Transient("Load Monkey Scripts Data");
        var lines = new List<MonkeyScriptData>();
        Asset.LoadAsync<TextAsset>(assetKey, assetLoaded: script =>
        {
            try
            {
                Load(script.Text, lines);
            }
            finally
            {
                ContentPack.Release(script);
                loading.Delete();
            }
        });
        return new(loading, lines);
    }

    /// <summary>Replaces the lines of a list; an empty text leaves it as it is.</summary>
    public static void Load(string json, List<MonkeyScriptData> list)
    {
        if (string.IsNullOrWhiteSpace(json))
            return;
        var lines = JArray.Parse(json).Cast<JObject>().Select(ParseObjectToData).ToList();
        list.Clear();
        list.AddRange(lines);
    }

    public static MonkeyScriptData ParseObjectToData(JObject line)
    {
        var audio = TextOf(nameof(Audio));
        return new MonkeyScriptData(
            short.Parse(TextOf(nameof(ID)), CultureInfo.InvariantCulture),
            TextOf(nameof(LearningCategory)),
            TextOf(nameof(TutorialCategory)),
            audio,
            ParseStringToFMODEventParameters(TextOf(nameof(AudioParameter)), audio),
            TextOf(nameof(Animation)));

        string TextOf(string key) => (string?)line[key] ?? throw new FormatException($"A line of a tutor script has no {key}");
    }

    public static MonkeyScriptData? GetDataByID(List<MonkeyScriptData> list, int id) => list.Find(line => line.ID == id);

    /// <summary>Reads the parameters of a voice event for each language.</summary>
    /// <param name="text">One line for each language: "English:Gender=PlayerGender,Place=ActivityVariation".</param>
    /// <param name="warnings">Receives a message for each parameter that the event does not have.</param>
    public static Parameters ParseStringToFMODEventParameters(string? text, string eventName, List<string>? warnings = null)
    {
        var all = new Parameters();
        foreach (var line in (text ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var (languageName, items) = SplitInTwo(line, ':');
            var language = Enum.Parse<Language>(languageName);
            all.Add(language, []);
            var known = ParametersOf(language, eventName);
            foreach (var (name, value) in items.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(static item => SplitInTwo(item, '=')))
            {
                if (known.TryGetValue(name, out var parameter))
                    all[language].Add(new(parameter, Enum.Parse<ParameterValue>(value)));
                else
                    warnings?.Add($"Parameter '{name}' doesn't exist for FMODEvent '{eventName}'.");
            }
        }

        return all;
    }

    /// <summary>The enumeration of the tutor's voice events for each language of the interface.</summary>
    public static Dictionary<Language, Type> CreateVoiceOverAssetTypes() => new()
    {
        [Language.English] = typeof(Banks.English.vo.Activities.Localisation.English),
        [Language.Chinese] = typeof(Banks.Chinese.vo.Activities.Localisation.Chinese),
        [Language.Russian] = typeof(Banks.Russian.vo.Activities.Localisation.Russian),
        [Language.Spanish] = typeof(Banks.Spanish.vo.Activities.Localisation.Spanish),
        [Language.Vietnamese] = typeof(Banks.Vietnamese.vo.Activities.Localisation.Vietnamese),
        [Language.Korean] = typeof(Banks.Korean.vo.Activities.Localisation.Korean),
        [Language.EnglishUs] = typeof(Banks.English.vo.Activities.Localisation.English),
        [Language.Japanese] = typeof(Banks.Japanese.vo.Activities.Localisation.Japanese),
        [Language.Ukrainian] = typeof(Banks.Ukrainian.vo.Activities.Localisation.Ukrainian),
        [Language.Thai] = typeof(Banks.Thai.vo.Activities.Localisation.Thai),
    };

    private static (string, string) SplitInTwo(string text, char between) =>
        text.Split(between) is [var first, var second, ..] ? (first, second) : throw new FormatException($"No '{between}' in \"{text}\"");

    private static Dictionary<string, FMODEventParameter> ParametersOf(Language language, string eventName)
    {
        var banks = typeof(FMOD.Generated.BankEvents.FMODBanks);
        return AssemblyUtil.GetStaticPropertiesOf<FMODEventParameter>(
            AssemblyUtil.ClassParse(banks, $"{banks.FullName}+{language}_Bank+{eventName}+Parameters")
            ?? throw new ArgumentException($"FMODEvent '{eventName}' has no parameters in {language}."));
    }
}
