/*
 * Puts together project paths for fonts from constant folders and enum names. Generated assets and
 * settings lie under FontFolder, source font files under RawFolder. Values without a path throw
 * instead of giving a path that leads nowhere.
 */
using System;
using Client.TeacherPlatform.Utility;

namespace Client.Fonts;

/// <summary>Builds the paths of font assets and their source files. Only <see cref="GetFontAssetPath"/> is used at present.</summary>
public static class FontGenerationPathHelper
{
    private const string FontFolder = "Assets/Resources/FontData";
    private const string RawFolder = "Assets/FontsRaw";

    /// <summary>
    /// The folders and suffixes are compile-time constants, so a change to FontFolder reaches the
    /// paths built on it when the code is compiled again.
    /// </summary>
    public const string SettingsFolder = FontFolder + "/FontSettings";
    public const string RegionFallbacksFolder = FontFolder + "/RegionCsvFallbackFonts";
    public const string LanguageChangeFallbacksFolder = FontFolder + "/LanguageChangeFallbackFonts";
    public const string RegionFontSuffix = "_RegionCsvFallback";
    public const string LanguageChangeFontSuffix = "_LanguageChangeFallback";
    public const string RegionFallbackSettingsPath = SettingsFolder + "/RegionFallbacksSettings.asset";
    public const string LanguageChangeFallbackSettingsPath = SettingsFolder + "/LanguageChangeFallbacksSettings.asset";

    /// <summary>
    /// Uses the enum name as it is, without the PingFang substitution of GetFontAssetPath.
    /// </summary>
    public static string SettingsPath(FontType type) => $"{SettingsFolder}/{type}Settings.asset";

    /// <summary>Returns the path of the font file that contains the characters of a language.</summary>
    public static string GetRegionCsvFontPath(Language language) => RawFolder + language switch
    {
        Language.Chinese => "/NotoSansCJKscRegular/NotoSansCJKscRegular.otf",
        Language.Japanese => "/NotoSansJPRegular/NotoSansJPRegular.otf",
        Language.Vietnamese => "/Helvetica/Helvetica.ttc",
        Language.Russian or Language.Spanish or Language.Ukrainian => "/RubikRegular/RubikRegular.ttf",
        Language.Korean => "/NotoSansKRRegular/NotoSansKR-Regular.otf",
        Language.Thai => "/NotoSansThai/NotoSansThai-Regular-Adjusted.ttf",
        Language.English or Language.EnglishUs => "/RobotoMedium/RobotoMedium.ttf",
        _ => throw new ArgumentOutOfRangeException(nameof(language), language, null),
    };

    /// <summary>
    /// Both kinds of fallback take the same source file, so a new language needs a case in
    /// GetRegionCsvFontPath alone.
    /// </summary>
    public static string GetLanguageChangeFontPath(Language language) => GetRegionCsvFontPath(language);

    /// <summary>Returns the path of the asset for a font. There is none for <see cref="FontType.HeiTi"/>.</summary>
    public static string GetFontAssetPath(FontType fontType)
    {
        // An undefined value would otherwise be written into the path as a number.
        if (fontType == FontType.HeiTi || !Enum.IsDefined(fontType))
            throw new ArgumentOutOfRangeException(nameof(fontType), fontType, null);
        // PingFang shares another font's asset: it gives
        // Assets/Resources/FontData/NotoSansCJKscRegular/NotoSansCJKscRegular SDF.asset.
        var actualFont = fontType == FontType.PingFang ? FontType.NotoSansCJKscRegular : fontType;
        return $"{FontFolder}/{actualFont}/{actualFont} SDF.asset";
    }
}
