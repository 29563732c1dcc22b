namespace GameEngine;

/// <summary>A glyph of a shaped text and where it stands from its character's pen position; lengths in em of the text.</summary>
/// <param name="Scale">Its size, where 1 is the size of the text.</param>
internal readonly record struct ShapedGlyph(
    IGlyphSource Source, ushort Id, int Character, float X, float Y, float Scale, float Thickening);
