using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>The members that each posted record has, none more and none less.</summary>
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

    /// <summary>What is wrong with a posted record, or null.</summary>
    public static string? Fault(string path, JToken? body)
    {
        if (!Known.TryGetValue(path, out var members))
            return null;
        if (body is not JObject record)
            return "The body must be a record.";
        var names = record.Properties().Select(static member => member.Name).ToArray();
        var missing = members.Except(names, StringComparer.Ordinal).ToArray();
        var strange = names.Except(members, StringComparer.Ordinal).ToArray();
        return missing.Length + strange.Length == 0
            ? null
            : $"{path}: without {string.Join(", ", missing)}; unknown {string.Join(", ", strange)}.";
    }
}
