using System.Collections.Generic;

namespace GameEngine;

/// <summary>The tags that the project's content has named, so that a slip of the pen in a template is noticed.</summary>
public static class Tags
{
    private static readonly HashSet<string> Names = [];

    /// <summary>Names the tags; the project's content does so once at the start.</summary>
    public static void Define(IEnumerable<string> names)
    {
        Names.Clear();
        Names.UnionWith(names);
    }

    /// <summary>Whether there is such a tag. While none is named, every text is one.</summary>
    public static bool Exists(string name) => Names.Count == 0 || name is "" or "MainCamera" || Names.Contains(name);
}
