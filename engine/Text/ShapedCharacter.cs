namespace GameEngine;

/// <summary>The layout data of a character. Distances are in em.</summary>
internal struct ShapedCharacter
{
    public float Advance;
    public float Ascent;
    public float Descent;

    /// <summary>The minimum pen position for this character.</summary>
    public float Indent;

    public int FirstGlyph;
    public int GlyphCount;

    /// <summary>The typeface, which determines the position of an underline.</summary>
    public FontFace Face;

    /// <summary>Whether a line may be broken after this character.</summary>
    public bool MayBreakAfter;

    /// <summary>Whether the character combines with the previous one and must not be separated from it.</summary>
    public bool IsJoined;

    /// <summary>Whether this is white space, which may extend beyond the edge at the end of a line.</summary>
    public bool IsSpace;

    public bool EndsLine;

    /// <summary>The direction in which the character runs, as a level of <see cref="TextDirection"/>.</summary>
    public byte Level;
}
