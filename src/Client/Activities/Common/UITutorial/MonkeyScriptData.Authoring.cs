using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.Animations.World.Physicals.Actors.Monkey.MonkeyController;
using Newtonsoft.Json.Linq;
using Tech.FMOD;
using Tech.General;

namespace Client.Activities.Common.UITutorial;

// The validation and the writing of script files, for their authors. Not used at present.
public sealed partial class MonkeyScriptData
{
    /// <param name="scriptName">The name of the script, which is not used.</param>
    /// <param name="error">The first error in the line, or null if it is valid.</param>
    /// <returns>The line, or null if it has an error.</returns>
    public static MonkeyScriptData? ValidateAndCreate(Buffer buffer, string scriptName, out string? error, List<string> warnings)
    {
        var eventName = buffer.Audio?.Trim().Replace(' ', '_') ?? "";
        error = buffer switch
        {
            { ID: < 1 } => $"Invalid ID ({buffer.ID}), it should be numeric value and higher than 0",
            { LearningCategory: null or "" } => "Invalid LearningCategory ()",
            { TutorialCategory: null or "" } => "Invalid TutorialCategory ()",
            { Audio: null or "" } => "Invalid Audio ()",
            _ => CheckVoice(eventName, buffer.Exclude, warnings) ?? CheckAnimation(buffer.Animation),
        };
        if (error != null)
            return null;

        // If the author's parameters are invalid, the line is kept without any.
        var parameters = ParseStringToFMODEventParameters(null, eventName);
        try
        {
            parameters = ParseStringToFMODEventParameters(buffer.AudioParameter, eventName, warnings);
        }
        catch (Exception fault) when (fault is ArgumentException or FormatException)
        {
            warnings.Add(fault.Message);
        }

        return new MonkeyScriptData(buffer.ID, buffer.LearningCategory!, buffer.TutorialCategory!, eventName, parameters, buffer.Animation!);
    }

    public static JObject ParseDataToObject(MonkeyScriptData line) => new()
    {
        [nameof(ID)] = line.ID,
        [nameof(LearningCategory)] = line.LearningCategory,
        [nameof(TutorialCategory)] = line.TutorialCategory,
        [nameof(Audio)] = line.Audio,
        [nameof(AudioParameter)] = ParseFMODEventParametersToString(line.AudioParameter),
        [nameof(Animation)] = line.Animation,
    };

    public static JArray ParseDataListToObjectList(IEnumerable<MonkeyScriptData> lines) => new(lines.Select(ParseDataToObject));

    public static string ParseFMODEventParametersToString(Dictionary<Language, List<Pair<FMODEventParameter, ParameterValue>>> parameters) =>
        string.Concat(parameters.Select(static entry => $"{entry.Key}:{string.Join(',', entry.Value.Select(static pair => $"{pair.A.Key}={pair.B}"))}\n"));

    public static string MakeEnginePath(string scriptName) => $"{LocalPath}/{AssetHelper.SanitizeMemberName(scriptName)}MonkeyScript.json";

    /// <summary>The path of a script's source file, relative to the project's folder.</summary>
    public static string MakeToolPath(string scriptName) => "content/assets/" + MakeEnginePath(scriptName);

    public static void WriteJSON(string scriptName, IEnumerable<MonkeyScriptData> lines) =>
        File.WriteAllText(MakeToolPath(scriptName), ParseDataListToObjectList(lines).ToString());

    private static string? CheckVoice(string eventName, string? exclude, List<string> warnings)
    {
        var excluded = (exclude ?? "").Split(',', StringSplitOptions.TrimEntries);
        foreach (var (language, voices) in CreateVoiceOverAssetTypes())
        {
            if (excluded.Contains(language.ToString()))
                warnings.Add($"{eventName} is excluded for {language}. This may risk the application to missing audio issues.");
            else if (!Enum.IsDefined(voices, eventName))
                return $"Invalid Audio ({eventName}) FMODEvent doesn't exist, but it is expected!";
        }

        return null;
    }

    // Compares the names of the states, because the animator is given those and not the names of the generated fields.
    private static string? CheckAnimation(string? animation)
    {
        if (string.IsNullOrEmpty(animation))
            return "Invalid Animation ()";
        return AssemblyUtil.GetStaticPropertiesOf<Animation>(typeof(MonkeyControllerAnimations)).Values.Any(state => state.Name == animation)
            ? null
            : $"Invalid Animation ({animation}), it doesn't exist in MonkeyControllerAnimations, and it is expected!";
    }

    /// <summary>A line as its author wrote it, before validation.</summary>
    /// <param name="Exclude">The languages, separated by commas, in which the voice event may be missing.</param>
    public sealed record Buffer(
        int ID, string? LearningCategory, string? TutorialCategory, string? Audio, string? AudioParameter, string? Animation, string? Exclude = null);
}
