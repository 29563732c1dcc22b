namespace GameEngine;

/// <summary>What a character needs of its line; lengths in em of the text.</summary>
internal struct ShapedCharacter
{
    public float Advance;
    public float Ascent;
    public float Descent;

    /// <summary>The pen does not stand further left than this.</summary>
    public float Indent;

    public int FirstGlyph;
    public int GlyphCount;

    /// <summary>The face that the underline goes by.</summary>
    public FontFace Face;

    /// <summary>Whether a line may end behind this character.</summary>
    public bool MayBreakAfter;

    /// <summary>Whether the character stands on or belongs to the one before it, so that nothing may part them.</summary>
    public bool IsJoined;

    /// <summary>Blanks at the end of a line hang over its edge.</summary>
    public bool IsBlank;

    public bool EndsLine;
}
