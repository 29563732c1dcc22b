/*
 * Gives each .ttf file under fonts/ and the font table a job of its own, in which
 * FontFolder.AssetsOf turns the bytes into the assets to add. The table's job first checks its
 * entries against the files and against each other.
 */
using System;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content;

/// <summary>Adds the font files and the table of fonts to the pack, and checks that all files and fallback fonts of the table exist.</summary>
public sealed class FontStep : IContentStep
{
    private const string Folder = "fonts/";

    public string Name => "fonts";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Assets;

    /// <summary>
    /// The ending must match in case: "fonts/A.ttf" is its own job, "fonts/A.TTF" has none.
    /// </summary>
    public string? JobOf(string file) =>
        file.StartsWith(Folder, StringComparison.Ordinal) && (file.EndsWith(".ttf", StringComparison.Ordinal) || file == Folder + FontFolder.Table)
            ? file
            : null;

    public void Run(ContentContext context)
    {
        var bytes = context.Read(context.File);
        if (context.File == Folder + FontFolder.Table)
            Check(context, context.ReadJson(context.File));
        foreach (var (path, type, asset) in FontFolder.AssetsOf(context.File, bytes))
            context.Add(path, type, asset);
    }

    private static void Check(ContentContext context, JObject fonts)
    {
        foreach (var (name, font) in fonts)
        {
            foreach (var field in new[] { "file", "bold" })
            {
                // An absent field gives null and is skipped. Names are relative to the folder, so
                // "A.ttf" is looked up as "fonts/A.ttf".
                if (font![field] is { } file && !context.Exists(Folder + file))
                    context.Problem(context.File, file.Line, name, $"there is no file {file}");
            }

            foreach (var fallback in font!["fallback"] ?? new JArray())
            {
                // A fallback is the name of an entry in this table, not of a file, and must match
                // in case.
                if (!fonts.ContainsKey(fallback.ToString()))
                    context.Problem(context.File, fallback.Line, name, $"there is no font {fallback}");
            }
        }
    }
}
