using System;

namespace GameEngine;

/// <summary>How paths within the content are written and compared.</summary>
internal static class PackPath
{
    /// <summary>The case of letters does not matter.</summary>
    public static StringComparer Comparer => StringComparer.OrdinalIgnoreCase;

    /// <summary>The path with forward slashes only, and none at its ends.</summary>
    public static string Clean(string path) => path.Replace('\\', '/').Trim('/');

    /// <summary>The last name of a clean path.</summary>
    public static string NameOf(string path) => path[(path.LastIndexOf('/') + 1)..];
}
