namespace Client.TeacherPlatform.Utility;

/// <summary>A text style: colour, font, sizes and spacing.</summary>
public sealed class TeacherPlatformStyle
{
    private readonly FontType _originalFontType;

    public TeacherPlatformStyle(FontColour colour, int targetFontSize, int minFontSize, FontType font)
    {
        Colour = colour;
        TargetFontSize = targetFontSize;
        MinFontSize = minFontSize;
        Font = font;
        _originalFontType = font;
    }

    public TeacherPlatformStyle(FontColour colour, int targetFontSize, FontType font) : this(colour, targetFontSize, targetFontSize, font)
    {
    }

    /// <summary>Copies the colour and font of another style, but not its spacing.</summary>
    public TeacherPlatformStyle(TeacherPlatformStyle style, int targetFontSize, int minFontSize)
        : this(style.Colour, targetFontSize, minFontSize, style.Font)
    {
    }

    /// <summary>Copies the colour, font and smallest size of another style, but not its spacing. Not used at present.</summary>
    public TeacherPlatformStyle(TeacherPlatformStyle style, int targetFontSize) : this(style, targetFontSize, style.MinFontSize)
    {
    }

    /// <summary>Not used at present.</summary>
    public TeacherPlatformStyle(TeacherPlatformStyle style) : this(style, style.TargetFontSize)
    {
    }

    /// <summary>The font for <see cref="CurrentLocalisationLanguage"/>.</summary>
    public FontType Font { get; set; }

    public Language CurrentLocalisationLanguage { get; private set; } = Language.English;

    public FontColour Colour { get; set; }

    public int TargetFontSize { get; set; }

    /// <summary>The smallest size to which the text may shrink to fit.</summary>
    public int MinFontSize { get; set; }

    public float LineSpacing { get; set; }

    /// <summary>Not used at present.</summary>
    public float LetterSpacing { get; set; }

    /// <summary>Not used at present.</summary>
    public bool UpperCaseOnly { get; set; }

    /// <summary>Sets <see cref="Font"/> to the font for a language, for all texts of this style.</summary>
    public void LocaliseFontType(Language localiseTo)
    {
        if (localiseTo == CurrentLocalisationLanguage)
            return;
        CurrentLocalisationLanguage = localiseTo;
        Font = FontLanguageMapping.LocaliseFont(_originalFontType, localiseTo);
    }
}
