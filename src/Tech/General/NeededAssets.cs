using System;
using System.Collections.Generic;

namespace Tech.General;

/// <summary>Records which asset keys were requested by name.</summary>
/// <remarks>The program never reads this record: look at it in the debugger to find missing content.</remarks>
public static class NeededAssets
{
    /// <summary>All names, in lower case.</summary>
    public static readonly HashSet<string> All = [];

    /// <summary>The requesting locations, joined by ", ", for each lower-case name without its standard prefix. Not used at present.</summary>
    public static readonly Dictionary<string, string> Locations = [];

    public static void Add(Type type, string valName, string? usedFrom = null) =>
        Add($"{type.FullName}.{valName}", usedFrom);

    public static void Add(string name, string? usedFrom = null)
    {
        All.Add(name.ToLowerInvariant());
        if (string.IsNullOrEmpty(usedFrom))
            return;
        var key = name.Replace("Client.Assets.Activities.", "").ToLowerInvariant();
        Locations[key] = Locations.TryGetValue(key, out var places) ? $"{places}, {usedFrom}" : usedFrom;
    }
}
