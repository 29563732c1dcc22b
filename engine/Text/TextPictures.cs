using System;
using SkiaSharp;

namespace GameEngine;

/// <summary>The inline pictures of texts, which are drawn like letters, in the colour of the text.</summary>
internal sealed class TextPictures : IGlyphSource
{
    /// <summary>The index of the shape from which underlines are drawn.</summary>
    public const ushort Bar = 0;

    public static readonly TextPictures All = new();

    // The advance is in em. The outline is an SVG path with 100 units per em, whose y axis points down from the baseline.
    private static readonly (string Name, float Advance, string Outline)[] Shapes =
    [
        ("bar", 1, "M 0 -3 H 100 V 3 H 0 Z"),
        ("blank", 1, ""),
        // The items of lists are indented by 4 em and lowered by 0.3 em, and the dot stands before them.
        ("bullet", 3.6f, "M 310 -15 A 19 19 0 1 1 310 23 A 19 19 0 1 1 310 -15 Z"),
    ];

    /// <summary>Finds the index of a shape by its name, or -1.</summary>
    public static int Find(string name) => Array.FindIndex(Shapes, shape => shape.Name == name);

    public static float AdvanceOf(int shape) => Shapes[shape].Advance;

    public SKPath? OutlineOf(ushort glyph)
    {
        var path = SKPath.ParseSvgPathData(Shapes[glyph].Outline);
        path?.Transform(SKMatrix.CreateScale(0.01f, 0.01f));
        return path;
    }
}
