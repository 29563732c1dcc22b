namespace GameEngine;

/// <summary>The position of a glyph's distance field in the atlas.</summary>
/// <param name="Page">The atlas page; null for a blank glyph.</param>
/// <param name="Channel">The index of the page's colour channel that contains the glyph.</param>
/// <param name="Uv">The texture coordinates of the field, including its margin.</param>
/// <param name="Area">The area that the field covers, in em from the pen position on the baseline.</param>
internal readonly record struct GlyphSlot(Texture? Page, int Channel, Rect Uv, Rect Area);
