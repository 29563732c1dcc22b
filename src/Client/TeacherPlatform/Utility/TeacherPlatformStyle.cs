namespace Client.TeacherPlatform.Utility;

/// <summary>How a text looks: colour, face, sizes and spacing.</summary>
public sealed class TeacherPlatformStyle
{
    private readonly FontType _originalFontType;

    public TeacherPlatformStyle(FontColour colour, int targetFontSize, int minFontSize, FontType font)
    {
        Colour = colour;
        TargetFontSize = targetFontSize;
        MinFontSize = minFontSize;
        Font = _originalFontType = font;
    }

    public TeacherPlatformStyle(FontColour colour, int targetFontSize, FontType font) : this(colour, targetFontSize, targetFontSize, font)
    {
    }

    /// <summary>Takes over colour and face, but no spacing.</summary>
    public TeacherPlatformStyle(TeacherPlatformStyle style, int targetFontSize, int minFontSize)
        : this(style.Colour, targetFontSize, minFontSize, style.Font)
    {
    }

    /// <inheritdoc cref="TeacherPlatformStyle(TeacherPlatformStyle, int, int)"/>
    public TeacherPlatformStyle(TeacherPlatformStyle style, int targetFontSize) : this(style, targetFontSize, style.MinFontSize)
    {
    }

    /// <inheritdoc cref="TeacherPlatformStyle(TeacherPlatformStyle, int, int)"/>
    public TeacherPlatformStyle(TeacherPlatformStyle style) : this(style, style.TargetFontSize)
    {
    }

    /// <summary>The face for <see cref="CurrentLocalisationLanguage"/>.</summary>
    public FontType Font { get; set; }

    public Language CurrentLocalisationLanguage { get; private set; } = Language.English;

    public FontColour Colour { get; set; }

    public int TargetFontSize { get; set; }

    /// <summary>How small the text may become to fit.</summary>
    public int MinFontSize { get; set; }

    public float LineSpacing { get; set; }

    public float LetterSpacing { get; set; }

    public bool UpperCaseOnly { get; set; }

    /// <summary>Points <see cref="Font"/> at the face for a language, for all texts of this style.</summary>
    public void LocaliseFontType(Language localiseTo)
    {
        if (localiseTo == CurrentLocalisationLanguage)
            return;
        CurrentLocalisationLanguage = localiseTo;
        Font = FontLanguageMapping.LocaliseFont(_originalFontType, localiseTo);
    }
}
