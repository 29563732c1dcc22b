using SkiaSharp;

namespace GameEngine;

/// <summary>Provides the outlines of glyphs, either from a font file or from the built-in inline pictures.</summary>
internal interface IGlyphSource
{
    /// <summary>Returns the outline of a glyph in em, with y pointing down. For a blank glyph it is null or empty.</summary>
    SKPath? OutlineOf(ushort glyph);
}
