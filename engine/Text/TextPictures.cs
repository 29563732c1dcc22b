using System;
using SkiaSharp;

namespace GameEngine;

/// <summary>The shapes that stand inline among letters and take their colour.</summary>
internal sealed class TextPictures : IGlyphSource
{
    /// <summary>The shape that underlines are cut from.</summary>
    public const ushort Bar = 0;

    public static readonly TextPictures All = new();

    // Advance in em, and an outline in SVG's path language with 100 units to the em, y down, the baseline at 0.
    private static readonly (string Name, float Advance, string Outline)[] Shapes =
    [
        ("bar", 1, "M 0 -3 H 100 V 3 H 0 Z"),
        ("blank", 1, ""),
        // Our lists begin their texts at 4 em and 0.3 em lower: the dot stands right before them.
        ("bullet", 3.6f, "M 310 -15 A 19 19 0 1 1 310 23 A 19 19 0 1 1 310 -15 Z"),
    ];

    /// <summary>The number of a shape by its name, or -1.</summary>
    public static int Find(string name) => Array.FindIndex(Shapes, shape => shape.Name == name);

    public static float AdvanceOf(int shape) => Shapes[shape].Advance;

    public SKPath? OutlineOf(ushort glyph)
    {
        var path = SKPath.ParseSvgPathData(Shapes[glyph].Outline);
        path?.Transform(SKMatrix.CreateScale(0.01f, 0.01f));
        return path;
    }
}
