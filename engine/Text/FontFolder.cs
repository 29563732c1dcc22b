using System;
using System.Collections.Generic;
using System.IO;
using System.Text;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>The folder in which fonts are kept as sources: a table of fonts, and the font files.</summary>
public static class FontFolder
{
    /// <summary>All that a pack needs of the folder: paths, names of asset classes, and bytes.</summary>
    public static IEnumerable<(string Path, string Type, Func<byte[]> Read)> List(string folder)
    {
        foreach (var (name, source) in JObject.Parse(File.ReadAllText(Path.Combine(folder, "fonts.json"))))
            yield return (FontLibrary.PathOf(name), nameof(Font), () => Encoding.UTF8.GetBytes(source!.ToString()));
        foreach (var file in Directory.GetFiles(folder, "*.ttf"))
            yield return ("Fonts/" + Path.GetFileNameWithoutExtension(file), nameof(FontFile), () => File.ReadAllBytes(file));
    }

    /// <summary>Brings the fonts into the running host without a pack.</summary>
    public static void Use(string folder)
    {
        foreach (var (path, type, read) in List(folder))
        {
            if (type == nameof(Font))
                ContentPack.Put<Font>(path, read());
            else
                ContentPack.Put<FontFile>(path, read());
        }
    }
}
