using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Checks that each posted record has exactly the members that its service knows.</summary>
internal static class Members
{
    private const string Lesson = "Id LessonId LessonName StartedAt TeacherId Teacher TimeSpent Scheduled CourseId LessonIndex";

    private static readonly Dictionary<string, string[]> Known = new Dictionary<string, string>
    {
        ["InGameFlags"] = "Key Value",
        ["TrackedElement"] = "Category Key EmbedPoints LastMaintained LearningJourney Results",
        ["StoryThreads"] = "StoryThreadId StoryPointId State",
        ["StickerbookEntries"] = "Key Progression Page PositionX PositionY PanelOrder",
        ["Outfits"] = "OutfitKey",
        ["Avatars"] = "AccountId Fullname Name Gender SelectedGender SkinValue EyeValue HairColor Hair Hat Top Bottom Shoes Extras",
        ["learningjourney"] = "InstanceIds ActivityDataSources CreatedAt Completed",
        ["devices"] = "UniqueId Formfactor Model NameHash EnginePlatform OperatingSystem OperatingSystemVersion SystemMemory ProcessorCount "
            + "GraphicsDevice GraphicsAPI GraphicsMemory ScreenWidth ScreenHeight",
        ["voicesamples"] = "SampleId Path TargetSpeech SessionId IsCorrect Results Accuracy DeviceUniqueId",
        ["Analytics/IncrementDailyStatistic"] = "Key Amount",
        ["logs"] = "IsError Message StackTrace DeviceUniqueId BuildId UserId",
        ["marketing/SendLarkmoorEmail"] = "Email Language",
        ["classes/*"] = "Id Name AgeGroup Duration ClassDays CourseId NextScheduledLesson",
        ["classes/*/History"] = Lesson + " Roll Activities CompleteLearningJourney",
    }.ToDictionary(static pair => pair.Key, static pair => pair.Value.Split(' '));

    /// <summary>Describes what is wrong with a posted record; null if nothing is.</summary>
    /// <param name="path">The path of the request, with each id replaced by "*".</param>
    public static string? FindProblem(string path, JToken? body)
    {
        if (!Known.TryGetValue(path, out var members))
            return body is JObject ? $"{path}: the local backend does not know this record. List its members in Members.cs." : null;
        if (body is not JObject record)
            return "The body must be a record.";
        var names = record.Properties().Select(static member => member.Name).ToArray();
        var missing = members.Except(names, StringComparer.Ordinal).ToArray();
        var unknown = names.Except(members, StringComparer.Ordinal).ToArray();
        return missing.Length + unknown.Length == 0
            ? null
            : $"{path}: missing members: {string.Join(", ", missing)}; unknown members: {string.Join(", ", unknown)}.";
    }
}
