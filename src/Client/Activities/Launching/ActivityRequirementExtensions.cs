using System.Collections.Generic;
using System.Linq;

namespace Client.Entities.ActivityLauncher;

/// <summary>Finds requirements in the list of an activity.</summary>
public static class ActivityRequirementExtensions
{
    /// <summary>Returns the first requirement of a type, or null.</summary>
    public static T? FirstOf<T>(this List<ActivityRequirement>? requirements) where T : ActivityRequirement =>
        requirements?.OfType<T>().FirstOrDefault();
}
