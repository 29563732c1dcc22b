using System;

namespace WrenfoldTools.Content;

/// <summary>The files below <c>content/assets</c>. The path of a file there, without its ending, is that of the asset which is made from it.</summary>
internal static class AssetFiles
{
    public const string Folder = "assets/";

    public static bool IsSource(string file, string ending) =>
        file.StartsWith(Folder, StringComparison.Ordinal) && file.EndsWith(ending, StringComparison.Ordinal);

    public static string AssetOf(string file, string ending) => file[Folder.Length..^ending.Length];
}
