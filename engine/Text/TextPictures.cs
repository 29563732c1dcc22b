using SkiaSharp;

namespace GameEngine;

/// <summary>The inline pictures of texts, which are drawn like letters, in the colour of the text.</summary>
internal sealed class TextPictures : IGlyphSource
{
    /// <summary>The index of the shape from which underlines are drawn.</summary>
    public const ushort Bar = 0;

    public static readonly TextPictures All = new();

    // The advance is in em. The outline is an SVG path with 100 units per em, whose y axis points down from the baseline.
    private static readonly (float Advance, string Outline)[] Shapes =
    [
        // The bar.
        (1, "M 0 -3 H 100 V 3 H 0 Z"),
        // A blank.
        (1, ""),
        // The dot before the item of a list. Items are indented by 4 em and lowered by 0.3 em.
        (3.6f, "M 310 -15 A 19 19 0 1 1 310 23 A 19 19 0 1 1 310 -15 Z"),
    ];

    /// <summary>Returns the shape of the inline picture with an index, or -1 if there is none. The bar is not an inline picture.</summary>
    public static int ShapeOf(int picture) => picture < Shapes.Length - 1 ? picture + 1 : -1;

    public static float AdvanceOf(int shape) => Shapes[shape].Advance;

    public SKPath? OutlineOf(ushort glyph)
    {
        var path = SKPath.ParseSvgPathData(Shapes[glyph].Outline);
        path?.Transform(SKMatrix.CreateScale(0.01f, 0.01f));
        return path;
    }
}
