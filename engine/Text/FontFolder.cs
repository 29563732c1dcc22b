using System.Collections.Generic;
using System.IO;
using System.Text;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Reads a folder of font sources: font files, and a table that defines fonts with them.</summary>
public static class FontFolder
{
    public const string Table = "fonts.json";

    /// <summary>The assets that a file of the folder defines, with their paths, types and bytes.</summary>
    public static IEnumerable<(string Path, string Type, byte[] Bytes)> AssetsOf(string file, byte[] bytes)
    {
        if (Path.GetExtension(file) == ".ttf")
            yield return (FontLibrary.PathOfFile(file), nameof(FontFile), bytes);
        if (Path.GetFileName(file) != Table)
            yield break;
        foreach (var (name, source) in JObject.Parse(Encoding.UTF8.GetString(bytes)))
            yield return (FontLibrary.PathOf(name), nameof(Font), Encoding.UTF8.GetBytes(source!.ToString()));
    }
}
