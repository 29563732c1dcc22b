using SkiaSharp;

namespace GameEngine;

/// <summary>Provides the outlines of glyphs: a font file, or the built-in inline pictures.</summary>
internal interface IGlyphSource
{
    /// <summary>Returns the outline of a glyph in em, with y pointing down; null for a blank glyph.</summary>
    SKPath? OutlineOf(ushort glyph);
}
