using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A text that has been shaped into glyphs, but not yet broken into lines. It does not depend on the font size or the width of the box.</summary>
internal sealed class ShapedText
{
    /// <summary>The characters of the text. Only the first <see cref="Length"/> are valid.</summary>
    public ShapedCharacter[] Characters { get; private set; } = [];

    public int Length { get; private set; }

    /// <summary>Whether any character runs from right to left.</summary>
    public bool HasRightToLeft { get; set; }

    /// <summary>The glyphs. Those of a character follow each other.</summary>
    public List<ShapedGlyph> Glyphs { get; } = [];

    /// <summary>The regular typeface, which determines the gap between lines and the position of the caret in an empty text.</summary>
    public FontFace Face { get; set; } = null!;

    public void Clear(int length)
    {
        Glyphs.Clear();
        Length = length;
        if (Characters.Length < length)
            Characters = new ShapedCharacter[Math.Max(length, Characters.Length * 2)];
        Array.Clear(Characters, 0, length);
    }
}
