using System.Collections.Generic;
using System.Linq;

namespace Client.Entities.ActivityLauncher;

public static class ActivityRequirementExtensions
{
    /// <summary>The first requirement of a kind, or null.</summary>
    public static T? FirstOf<T>(this List<ActivityRequirement>? requirements) where T : ActivityRequirement =>
        requirements?.OfType<T>().FirstOrDefault();
}
