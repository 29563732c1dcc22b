using System.Collections.Generic;
using Client.Entities.ActivityLauncher.Requirements;
using GameWorld.Progression.Core;
using Velmont.Curriculum.Data.Objects;

namespace Client.ParentDashboard;

/// <summary>What parents are told about a level.</summary>
public static class ProgressionLevelExtensions
{
    /// <summary>A new list, without the words that no game of the world asks for.</summary>
    public static List<CurriculumWord> GetReportedWords(this ProgressionLevel level)
    {
        var excluded = RequireExclusion.GetGlobalExclusionList()?.ExcludedWords ?? [];
        return level.AllCurriculumWords.FindAll(word => !excluded.Contains(word));
    }
}
