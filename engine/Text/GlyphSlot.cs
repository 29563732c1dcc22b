namespace GameEngine;

/// <summary>Where a glyph lies in the atlas.</summary>
/// <param name="Page">The atlas page; null for a blank glyph.</param>
/// <param name="Layer">Which of the page's four channels holds it.</param>
/// <param name="Uv">The place of the whole field, its reach included.</param>
/// <param name="Area">The same field in em from the pen on the baseline.</param>
internal readonly record struct GlyphSlot(Texture? Page, int Layer, Rect Uv, Rect Area);
