using SkiaSharp;

namespace GameEngine;

/// <summary>Something that glyphs are drawn from.</summary>
internal interface IGlyphSource
{
    /// <summary>The outline of a glyph at one unit to the em, y down; null for a blank.</summary>
    SKPath? OutlineOf(ushort glyph);
}
