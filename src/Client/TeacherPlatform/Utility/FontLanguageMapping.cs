/*
 * Replaces a text style's font by one chosen for the display language. The table is built once,
 * when the class is initialised, from pairs of fonts that Entries turns into rows; CyrillicEntries
 * supplies the rows that two languages have in common. LocaliseFont then only searches the table,
 * and hands back the font it was given wherever the table has no answer.
 */
using System.Collections.Generic;
using System.Linq;

namespace Client.TeacherPlatform.Utility;

/// <summary>Maps the fonts of the text styles to their replacements in each language other than English.</summary>
public static class FontLanguageMapping
{
    /// <summary>
    /// Each language is written twice, as the key and as the argument to Entries, and the two must
    /// agree: lookups go by the key, while the rows carry the argument. Several source fonts may
    /// share one target, as RobotoBold and RubikBold do in Korean, so a replacement cannot be
    /// traced back to its source.
    /// </summary>
    public static readonly Dictionary<Language, List<FontMapData>> FontMap = new()
    {
        [Language.Chinese] = Entries(
            Language.Chinese,
            (FontType.SFProRegular, FontType.PingFang),
            (FontType.RobotoMedium, FontType.NotoSansCJKscMedium),
            (FontType.RobotoRegular, FontType.NotoSansCJKscRegular),
            (FontType.RobotoBold, FontType.NotoSansCJKscRegular),
            (FontType.RubikBold, FontType.NotoSansCJKscRegular),
            (FontType.RubikSemiBold, FontType.NotoSansCJKscRegular),
            (FontType.RubikRegular, FontType.NotoSansCJKscRegular),
            (FontType.MgOpenModataBold, FontType.NotoSansCJKscMedium),
            (FontType.MgOpenModataRegular, FontType.NotoSansCJKscRegular)),
        [Language.Japanese] = Entries(
            Language.Japanese,
            (FontType.SFProRegular, FontType.NotoSansJPRegular),
            (FontType.RobotoMedium, FontType.NotoSansJPMedium),
            (FontType.RobotoRegular, FontType.NotoSansJPRegular),
            (FontType.RobotoBold, FontType.NotoSansJPRegular),
            (FontType.RubikBold, FontType.NotoSansJPRegular),
            (FontType.RubikSemiBold, FontType.NotoSansJPRegular),
            (FontType.RubikRegular, FontType.NotoSansJPRegular),
            (FontType.MgOpenModataBold, FontType.NotoSansJPMedium),
            (FontType.MgOpenModataRegular, FontType.NotoSansJPRegular)),
        [Language.Korean] = Entries(
            Language.Korean,
            (FontType.SFProRegular, FontType.NotoSansKRRegular),
            (FontType.RobotoMedium, FontType.NotoSansKRMedium),
            (FontType.RobotoRegular, FontType.NotoSansKRRegular),
            (FontType.RobotoBold, FontType.NotoSansKRMedium),
            (FontType.RubikBold, FontType.NotoSansKRMedium),
            (FontType.RubikSemiBold, FontType.NotoSansKRMedium),
            (FontType.RubikRegular, FontType.NotoSansKRRegular),
            (FontType.MgOpenModataBold, FontType.NotoSansKRMedium),
            (FontType.MgOpenModataRegular, FontType.NotoSansKRRegular)),
        [Language.Thai] = Entries(
            Language.Thai,
            (FontType.SFProRegular, FontType.NotoSansThaiRegular),
            (FontType.RobotoMedium, FontType.NotoSansThaiRegular),
            (FontType.RobotoRegular, FontType.NotoSansThaiRegular),
            (FontType.RobotoBold, FontType.NotoSansThaiRegular),
            (FontType.RubikBold, FontType.NotoSansThaiRegular),
            (FontType.RubikSemiBold, FontType.NotoSansThaiRegular),
            (FontType.RubikRegular, FontType.NotoSansThaiRegular),
            (FontType.MgOpenModataBold, FontType.NotoSansThaiRegularBoldEnglish),
            (FontType.MgOpenModataRegular, FontType.NotoSansThaiRegularBoldEnglish)),
        [Language.Vietnamese] = Entries(
            Language.Vietnamese,
            (FontType.SFProRegular, FontType.Helvetica),
            (FontType.RobotoMedium, FontType.HelveticaNeue),
            (FontType.RobotoRegular, FontType.Helvetica),
            (FontType.RobotoBold, FontType.HelveticaNeue),
            (FontType.RubikBold, FontType.HelveticaNeue),
            (FontType.RubikSemiBold, FontType.HelveticaNeue),
            (FontType.RubikRegular, FontType.Helvetica),
            (FontType.MgOpenModataBold, FontType.QuicksandBold),
            (FontType.MgOpenModataRegular, FontType.QuicksandMedium)),
        [Language.Russian] = CyrillicEntries(Language.Russian),
        [Language.Ukrainian] = CyrillicEntries(Language.Ukrainian),
        [Language.Spanish] = Entries(
            Language.Spanish,
            (FontType.SFProRegular, FontType.RubikRegular),
            (FontType.RobotoMedium, FontType.RubikBold),
            (FontType.RobotoRegular, FontType.RubikRegular),
            (FontType.RobotoBold, FontType.RubikBold),
            (FontType.RubikBold, FontType.RubikBold),
            (FontType.RubikRegular, FontType.RubikRegular),
            (FontType.MgOpenModataBold, FontType.VolkswagenSerialHeavy),
            (FontType.MgOpenModataRegular, FontType.VolkswagenSerialRegular)),
    };

    /// <summary>
    /// A language without a key gives null, and so does Find when no row matches; either way the
    /// font comes back unchanged. Pass the style's own font, not an earlier result: RobotoBold
    /// becomes NotoSansKRMedium in Korean, but that font has no row under Japanese and would stay
    /// Korean after a change of language. If a font had two rows in one list, the first would win.
    /// </summary>
    public static FontType LocaliseFont(FontType fontType, Language toLanguage) =>
        FontMap.GetValueOrDefault(toLanguage)?.Find(entry => entry.FromFont == fontType)?.ToFont ?? fontType;

    /// <summary>
    /// A change here affects both Russian and Ukrainian, though each call builds a separate list
    /// marked with its own language. The rows that map a Rubik font to itself give the same result
    /// as having no row.
    /// </summary>
    private static List<FontMapData> CyrillicEntries(Language language) => Entries(
        language,
        (FontType.SFProRegular, FontType.RubikRegular),
        (FontType.RobotoMedium, FontType.RubikBold),
        (FontType.RobotoRegular, FontType.RubikRegular),
        (FontType.RobotoBold, FontType.RubikBold),
        (FontType.RubikBold, FontType.RubikBold),
        (FontType.RubikRegular, FontType.RubikRegular),
        (FontType.MgOpenModataBold, FontType.NunitoBlack),
        (FontType.MgOpenModataRegular, FontType.NunitoLight));

    /// <summary>
    /// Stamps one language on all the pairs and keeps their order, which matters because
    /// LocaliseFont takes the first match. The result is a finished list, so nothing is computed
    /// again at lookup.
    /// </summary>
    private static List<FontMapData> Entries(Language language, params (FontType From, FontType To)[] fonts) =>
        [.. fonts.Select(pair => new FontMapData(pair.From, language, pair.To))];
}
