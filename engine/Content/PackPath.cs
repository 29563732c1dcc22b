using System;

namespace GameEngine;

/// <summary>Normalises and compares the paths of assets.</summary>
internal static class PackPath
{
    /// <summary>Compares paths, ignoring case.</summary>
    public static StringComparer Comparer => StringComparer.OrdinalIgnoreCase;

    /// <summary>Normalises a path: it gets forward slashes, but none at its ends.</summary>
    public static string Clean(string path) => path.Replace('\\', '/').Trim('/');

    /// <summary>The last part of a normalised path.</summary>
    public static string NameOf(string path) => path[(path.LastIndexOf('/') + 1)..];
}
