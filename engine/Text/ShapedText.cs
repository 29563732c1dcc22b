using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A text shaped into glyphs but not yet broken into lines, so it is independent of size and width.</summary>
internal sealed class ShapedText
{
    public ShapedCharacter[] Characters { get; private set; } = [];

    public int Length { get; private set; }

    /// <summary>In the order of their characters.</summary>
    public List<ShapedGlyph> Glyphs { get; } = [];

    /// <summary>The measures of a line without letters.</summary>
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
