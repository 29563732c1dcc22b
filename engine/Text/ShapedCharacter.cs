namespace GameEngine;

/// <summary>A character's layout metrics, in em.</summary>
internal struct ShapedCharacter
{
    public float Advance;
    public float Ascent;
    public float Descent;

    /// <summary>The minimum pen position for this character.</summary>
    public float Indent;

    public int FirstGlyph;
    public int GlyphCount;

    /// <summary>The face that the underline goes by.</summary>
    public FontFace Face;

    /// <summary>Whether a line may end behind this character.</summary>
    public bool MayBreakAfter;

    /// <summary>Whether the character combines with the previous one and must not be separated from it.</summary>
    public bool IsJoined;

    /// <summary>Blanks at the end of a line hang over its edge.</summary>
    public bool IsBlank;

    public bool EndsLine;
}
