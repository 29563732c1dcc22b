using System.Collections.Generic;
using Client.Entities.ActivityLauncher.Requirements;
using Client.Localisation;
using GameWorld.Progression.Core;
using Velmont.Curriculum.Data.Objects;

namespace Client.ParentDashboard;

/// <summary>Extension methods that select the information on a level for parents.</summary>
public static class ProgressionLevelExtensions
{
    private const string Introductions = "Introductions";

    /// <summary>Returns the name of a level in the family's language. Only the first level's name is translated. The others are called A to I.</summary>
    public static string GetDisplayName(this ProgressionLevel level) =>
        level.Name == Introductions ? Strings.Dashboard.LearningProgress.IntroductionsLevel : level.Name;

    /// <summary>Returns a new list with the words of a level, without those that no game in the world practises.</summary>
    public static List<CurriculumWord> GetReportedWords(this ProgressionLevel level)
    {
        var excluded = RequireExclusion.GetGlobalExclusionList()?.ExcludedWords ?? [];
        return level.AllCurriculumWords.FindAll(word => !excluded.Contains(word));
    }
}
