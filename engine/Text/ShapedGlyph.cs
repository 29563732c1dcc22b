namespace GameEngine;

/// <summary>A glyph of a shaped text. Its offsets are in em of the text's font size, and its thickening in em of its own size.</summary>
/// <param name="X">The offset to the right of the character's pen position.</param>
/// <param name="Y">The offset above the baseline.</param>
/// <param name="Scale">The size of the glyph relative to that of the text.</param>
/// <param name="Thickening">The width that is added on each side of its strokes.</param>
internal readonly record struct ShapedGlyph(
    IGlyphSource Source, ushort Id, float X, float Y, float Scale, float Thickening);
