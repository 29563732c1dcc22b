using System;
using System.Collections.Generic;

namespace Tech.General;

/// <summary>Remembers which asset keys were asked for by name, and where: an aid in looking for missing content.</summary>
public static class NeededAssets
{
    /// <summary>All names, in lower case.</summary>
    public static readonly HashSet<string> All = [];

    /// <summary>The places that asked, joined by ", ", for each name in lower case without its usual beginning.</summary>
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
