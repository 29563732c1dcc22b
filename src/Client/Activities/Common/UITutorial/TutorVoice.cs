using System;
using System.Collections.Generic;
using Client.Localisation;
using Tech.Engine;
using Tech.FMOD;

namespace Client.Activities.Common.UITutorial;

/// <summary>The tutor's voice, which speaks the language of the interface.</summary>
internal static class TutorVoice
{
    /// <summary>Between two lines, in milliseconds.</summary>
    public const int Pause = 500;

    private static readonly Dictionary<Language, Type> Banks = MonkeyScriptData.CreateVoiceOverAssetTypes();

    /// <summary>The enumeration of all that can be said just now.</summary>
    public static Type Lines => Banks[LocalisationManager.Language];

    /// <returns>What ends with the words; none for a line that has none.</returns>
    public static FMODEvent? Say(MonkeyScriptData line, Scope scope)
    {
        if (line.Audio == null)
            return null;
        var parameters = line.AudioParameter.GetValueOrDefault(LocalisationManager.Language);
        return FMODEvent.PlayOneShot(
            scope,
            KeyOf(line.Audio, LocalisationManager.Language),
            setParamFunc: voice => parameters?.ForEach(pair => MonkeyTutorial.SetFMODEventParam(voice, pair)));
    }

    /// <summary>What a language's bank lacks is said in English.</summary>
    public static object KeyOf(string audio, Language language) =>
        Enum.TryParse(Banks[language], audio, ignoreCase: true, out var key) ? key : Enum.Parse(Banks[Language.English], audio, ignoreCase: true);

    public static MonkeyScriptData Line(this List<MonkeyScriptData> script, int id) =>
        MonkeyScriptData.GetDataByID(script, id) ?? throw new ArgumentException($"The tutor's script has no line {id}");
}
