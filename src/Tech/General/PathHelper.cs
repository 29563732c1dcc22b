using System.Diagnostics.CodeAnalysis;

namespace Tech.General;

/// <summary>Extracts names from asset paths with any kind of slashes.</summary>
public static class PathHelper
{
    [return: NotNullIfNotNull(nameof(path))]
    public static string? GetFileName(string? path) => path?[(path.LastIndexOfAny(['/', '\\', ':']) + 1)..];

    /// <summary>Removes everything from the last dot of the path, even if that dot belongs to a folder name.</summary>
    [return: NotNullIfNotNull(nameof(path))]
    public static string? GetFileNameAndPathWithoutExtension(string? path)
    {
        var dot = path?.LastIndexOf('.') ?? -1;
        return dot < 0 ? path : path![..dot];
    }
}
