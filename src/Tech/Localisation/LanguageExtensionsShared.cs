using System;
using System.Globalization;
using System.Linq;
using Tech.General;

namespace Tech.Localisation;

/// <summary>Codes and names of the languages. An unknown language has those of British English.</summary>
public static class LanguageExtensionsShared
{
    /// <summary>Returns a code such as "en-GB", which also names the language's text file.</summary>
    public static string GetLanguageCode(this Language language) => language switch
    {
        Language.Chinese => "zh-CN",
        Language.Japanese => "ja-JP",
        Language.Vietnamese => "vi",
        Language.Russian => "ru",
        Language.Spanish => "es-MX",
        Language.Ukrainian => "uk-UA",
        Language.Korean => "ko",
        Language.EnglishUs => "en-US",
        Language.Thai => "th-TH",
        _ => "en-GB",
    };

    /// <summary>Returns the first two letters of the language code.</summary>
    public static string GetMiniLanguageCode(this Language language) => language.GetLanguageCode()[..2];

    /// <summary>Not used at present.</summary>
    public static string GetShortName(this Language language) => language switch
    {
        Language.Chinese => "CN",
        Language.Japanese => "JP",
        Language.EnglishUs => "EN-US",
        _ => language.GetMiniLanguageCode().ToUpperInvariant(),
    };

    /// <summary>Returns the language's native name.</summary>
    public static string GetCultureName(this Language language) => language switch
    {
        Language.Chinese => "简体中文",
        Language.Japanese => "日本語",
        Language.Vietnamese => "Tiếng Việt",
        Language.Russian => "русский",
        Language.Spanish => "español (México)",
        Language.Ukrainian => "українська",
        Language.Korean => "한국어",
        Language.EnglishUs => "English (US)",
        Language.Thai => "ไทย",
        _ => "English (UK)",
    };

    public static string GetCultureName(this TeachingCulture culture) =>
        culture == TeachingCulture.EnglishUs ? "English (US)" : "English (UK)";

    /// <summary>False for Japanese and Thai, although learning content is translated into them too. Not used at present.</summary>
    public static bool HasContentSystemData(this Language language) =>
        Enum.IsDefined(language) && language is not (Language.Japanese or Language.Thai);

    /// <summary>Not used at present.</summary>
    public static CultureInfo ToCultureInfo(this Language language) => new(language.GetLanguageCode());

    /// <summary>Not used at present.</summary>
    public static CultureInfo ToCultureInfo(this TeachingCulture culture) => culture switch
    {
        TeachingCulture.EnglishUk => new CultureInfo("en-GB"),
        TeachingCulture.EnglishUs => new CultureInfo("en-US"),
        _ => throw new ArgumentOutOfRangeException(nameof(culture), culture, null),
    };

    /// <summary>Returns the language whose code is the culture's name. Not used at present.</summary>
    /// <exception cref="InvalidOperationException">The culture matches no supported language.</exception>
    public static Language ToLanguage(this CultureInfo culture) =>
        Enum.GetValues<Language>().First(language => language.GetLanguageCode() == culture.Name);

    /// <summary>Returns a name's possessive form, such as "Anna's" in English; in other languages the name itself.</summary>
    public static string GetNamePossessive(string name, Language language) =>
        language is Language.English or Language.EnglishUs ? StringUtility.GetNamePossessiveEnglish(name) : name;
}
