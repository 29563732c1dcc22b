using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Content.Recipes;

/// <summary>The named colours of <c>rules/colours.txt</c>.</summary>
internal sealed class Colours
{
    private const string File = "rules/colours.txt";

    /// <summary>The colours for assets whose names contain no colour.</summary>
    private static readonly string[] Bright = ["blue", "green", "orange", "purple", "teal", "pink", "yellow", "red"];

    private readonly Dictionary<string, Color> _byName = new(StringComparer.Ordinal);

    private Colours()
    {
    }

    public static Colours Read(ContentContext context)
    {
        var colours = new Colours();
        foreach (var (number, cells) in TableLines.Read(context, File))
        {
            if (cells[0].Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var name, var hex] || !Color.TryParseHex(hex, out var colour))
                throw new ContentException("a row is a name and a colour", File, number);
            colours._byName[name] = colour;
        }

        return colours;
    }

    /// <summary>The colour whose name is a word of an asset's name. Any other name gets a bright colour that depends only on the name.</summary>
    public Color For(string name) =>
        _byName[Names.Words(name).LastOrDefault(_byName.ContainsKey) ?? Bright[new SeededRandom(name).NextIndex(Bright.Length)]];
}
