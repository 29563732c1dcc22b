using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Reads the colours of the markup, which have a hexadecimal code or a name.</summary>
internal static class TextColors
{
    private static readonly Dictionary<string, Color> Names = new(StringComparer.OrdinalIgnoreCase);

    private static readonly Dictionary<string, Color>.AlternateLookup<ReadOnlySpan<char>> Lookup = Names.GetAlternateLookup<ReadOnlySpan<char>>();

    /// <summary>Defines the names. The content module calls this once, at the start.</summary>
    public static void Define(IEnumerable<KeyValuePair<string, Color>> names)
    {
        Names.Clear();
        foreach (var (name, color) in names)
            Names[name] = color;
    }

    /// <summary>Reads a colour that is given as a name, "#RGB", "#RRGGBB" or "#RRGGBBAA".</summary>
    public static bool TryRead(ReadOnlySpan<char> text, out Color color) =>
        Lookup.TryGetValue(text, out color) || Color.TryParseHex(text, out color);
}
