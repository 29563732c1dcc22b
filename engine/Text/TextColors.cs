using System;
using System.Collections.Frozen;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Reads the colours of the markup, which have a hexadecimal code or the name of one of the program's colours, whose black is a dark blue.</summary>
internal static class TextColors
{
    private static readonly FrozenDictionary<string, Color> Names = new Dictionary<string, Color>(StringComparer.OrdinalIgnoreCase)
    {
        ["black"] = Color.FromHex("#3A4A6B"),
        ["blue"] = Color.FromHex("#1E88E5"),
        ["green"] = Color.FromHex("#1C8339"),
        ["red"] = Color.FromHex("#D2353C"),
        ["white"] = Color.White,
        ["yellow"] = Color.FromHex("#FFC94D"),
    }.ToFrozenDictionary(StringComparer.OrdinalIgnoreCase);

    private static readonly FrozenDictionary<string, Color>.AlternateLookup<ReadOnlySpan<char>> Lookup =
        Names.GetAlternateLookup<ReadOnlySpan<char>>();

    /// <summary>Reads a colour that is given as a name, "#RRGGBB" or "#RRGGBBAA".</summary>
    public static bool TryRead(ReadOnlySpan<char> text, out Color color) =>
        Lookup.TryGetValue(text, out color) || Color.TryParseHex(text, out color);
}
