using System;
using System.Collections.Generic;
using Client.Localisation;
using Tech.Engine;
using Tech.FMOD;

namespace Client.Activities.Common.UITutorial;

/// <summary>The tutor's voice, which speaks the language of the interface.</summary>
internal static class TutorVoice
{
    /// <summary>The pause between two lines.</summary>
    public const int PauseMilliseconds = 500;

    private static readonly Dictionary<Language, Type> Banks = MonkeyScriptData.CreateVoiceOverAssetTypes();

    /// <summary>The enumeration of the tutor's voice events in the current language.</summary>
    public static Type Lines => Banks[LocalisationManager.Language];

    /// <summary>Speaks a line.</summary>
    /// <returns>The voice event, which ends with the words, or null for a line without words.</returns>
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

    /// <summary>Speaks a line that belongs to no script.</summary>
    /// <returns>The voice event, which ends with the words.</returns>
    public static FMODEvent Say(string audio, Scope scope) => FMODEvent.PlayOneShot(scope, KeyOf(audio, LocalisationManager.Language));

    /// <summary>The line of a script with the given ID, which must exist.</summary>
    public static MonkeyScriptData Line(this List<MonkeyScriptData> script, int id) =>
        MonkeyScriptData.GetDataByID(script, id) ?? throw new ArgumentException($"The tutor's script has no line {id}");

    /// <summary>The key of a voice event in a language's bank, or in the English bank if that language lacks it.</summary>
    private static object KeyOf(string audio, Language language) =>
        Enum.TryParse(Banks[language], audio, ignoreCase: true, out var key) ? key : Enum.Parse(Banks[Language.English], audio, ignoreCase: true);
}
