using System;
using System.Linq;
using System.Text;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Makes a material of each line of content/rules/clothes.tsv: the same cut in other colours, and perhaps with a printed picture.</summary>
public sealed class ClothesStep : IContentStep
{
    public const string File = "rules/clothes.tsv";
    private const string Prints = ModelReader.Folder + "Kid/Prints/";

    public string Name => "clothes";

    public int Version => 4;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => file == File ? file : null;

    public void Run(ContentContext context)
    {
        var reader = new ModelReader(context);
        var folder = "";
        var cut = "";
        var number = 0;
        foreach (var line in context.ReadText(context.File).Split('\n').Select(static line => line.TrimEnd('\r')))
        {
            number++;
            if (line.Length == 0 || line.StartsWith('#'))
                continue;
            var cells = line.Split('\t');
            if (cells[0].Contains('/'))
            {
                folder = cells[0];
                cut = cells[1];
            }
            else
                Add(context, reader.ReadJson($"{ModelReader.Folder}{cut}{ModelReader.PaletteEnding}"), $"{folder}/{cells[0]}", cells[1..], number);
        }
    }

    /// <param name="context">Where the print comes from and the material goes.</param>
    /// <param name="source">The palette, whose first colours are replaced.</param>
    /// <param name="path">The material's path.</param>
    /// <param name="cells">The colours, and at the end perhaps the name of a print.</param>
    /// <param name="line">For error messages.</param>
    private static void Add(ContentContext context, JObject source, string path, string[] cells, int line)
    {
        var slots = ((JObject)source["colours"]!).Properties().ToArray();
        var colours = Array.FindAll(cells, static cell => cell.StartsWith('#'));
        if (colours.Length > slots.Length)
            throw new ContentException($"there are only {slots.Length} colours", line: line, place: path);
        try
        {
            for (var i = 0; i < colours.Length; i++)
                slots[i].Value = colours[i];
            var palette = new Palette(path, source);
            var print = colours.Length < cells.Length ? Coloured(context.ReadText($"{Prints}{cells[^1]}.svg"), slots) : null;
            context.Add(path, nameof(Texture), palette.Texture(print));
            context.Add(path, nameof(Material), Encoding.UTF8.GetBytes(palette.Material.ToString()));
        }
        catch (FormatException fault)
        {
            throw new ContentException(fault.Message, line: line, place: path);
        }
    }

    /// <summary>A print names the colours of the palette, so that one picture serves clothes of any colour.</summary>
    private static string Coloured(string print, JProperty[] colours) =>
        colours.Aggregate(print, static (text, colour) => text.Replace($"\"{colour.Name}\"", $"\"{colour.Value}\"", StringComparison.Ordinal));
}
