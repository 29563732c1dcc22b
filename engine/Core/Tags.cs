using System.Collections.Generic;

namespace GameEngine;

/// <summary>The tags that the project defines, used to catch typos in templates.</summary>
public static class Tags
{
    private static readonly HashSet<string> Names = [];

    /// <summary>Defines the tags. The content module calls this once, at the start.</summary>
    public static void Define(IEnumerable<string> names)
    {
        Names.Clear();
        Names.UnionWith(names);
    }

    /// <summary>Whether a tag is defined. If no tags are defined, every name is accepted.</summary>
    public static bool Exists(string name) => Names.Count == 0 || name is "" or "MainCamera" || Names.Contains(name);
}
