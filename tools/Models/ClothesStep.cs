using System;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Makes the materials that content/rules/clothes.tsv lists: clothes in other colours, some with a printed picture.</summary>
public sealed class ClothesStep : IContentStep
{
    private const string Prints = ModelReader.Folder + "Kid/Prints/";

    public string Name => "clothes";

    public int Version => 11;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => file == ClothesList.File ? file : null;

    public void Run(ContentContext context)
    {
        var reader = new ModelReader(context);
        var folder = "";
        var palette = "";
        foreach (var (number, cells) in TableLines.Read(context, context.File))
        {
            if (cells[0].Contains('/'))
            {
                folder = cells[0];
                palette = cells[1];
            }
            else
            {
                var source = reader.ReadPaletteSource(palette);
                AddMaterial(context, source, $"{folder}/{cells[0]}", cells[1..], number);
            }
        }
    }

    /// <param name="source">The palette, whose first colours are replaced.</param>
    /// <param name="path">The path of the material in the pack.</param>
    /// <param name="cells">The new colours, followed by the name of a print if there is one.</param>
    /// <param name="line">The number of the line, for error messages.</param>
    private static void AddMaterial(ContentContext context, JObject source, string path, string[] cells, int line)
    {
        var slots = ((JObject)source["colours"]!).Properties().ToArray();
        var colours = cells.TakeWhile(static cell => cell.StartsWith('#')).ToArray();
        if (colours.Length > slots.Length)
            throw new ContentException($"there are only {slots.Length} colours", line: line, place: path);
        if (cells.Length > colours.Length + 1)
            throw new ContentException($"\"{cells[colours.Length]}\" is not a colour", line: line, place: path);
        try
        {
            for (var i = 0; i < colours.Length; i++)
                slots[i].Value = colours[i];
            var palette = new Palette(path, source);
            var print = colours.Length < cells.Length ? WithColours(context.ReadText($"{Prints}{cells[^1]}.svg"), slots) : null;
            context.Add(path, nameof(Texture), palette.Texture(print));
            context.Add(path, nameof(Material), palette.Material);
        }
        catch (FormatException fault)
        {
            throw new ContentException(fault.Message, line: line, place: path);
        }
    }

    /// <summary>Replaces the names of palette colours in a print by the colours of the clothes, so that it suits all of them.</summary>
    private static string WithColours(string print, JProperty[] colours) =>
        colours.Aggregate(print, static (text, colour) => text.Replace($"\"{colour.Name}\"", $"\"{colour.Value}\"", StringComparison.Ordinal));
}
