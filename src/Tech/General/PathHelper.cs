using System.Diagnostics.CodeAnalysis;

namespace Tech.General;

/// <summary>Cuts names out of asset paths, whatever the kind of their slashes.</summary>
public static class PathHelper
{
    [return: NotNullIfNotNull(nameof(path))]
    public static string? GetFileName(string? path) => path?[(path.LastIndexOfAny(['/', '\\', ':']) + 1)..];

    /// <summary>Cuts at the last dot of the whole path, also when that belongs to a folder.</summary>
    [return: NotNullIfNotNull(nameof(path))]
    public static string? GetFileNameAndPathWithoutExtension(string? path)
    {
        var dot = path?.LastIndexOf('.') ?? -1;
        return dot < 0 ? path : path![..dot];
    }
}
