using System;
using System.Collections.Generic;

namespace Client.Localisation;

/// <summary>What the program's texts need to know about a language.</summary>
public static class LanguageExtensions
{
    /// <summary>Whether texts of the language may be bold: only those in British English.</summary>
    public static FontStyle GetFontStyle(this Language language) => language == Language.English ? FontStyle.Bold : FontStyle.Normal;

    public static string GetISOCode(this Language language) => language switch
    {
        Language.Chinese => "zh-Hans",
        Language.English => "en-GB",
        Language.Japanese => "ja",
        Language.Vietnamese => "vi",
        Language.Russian => "ru",
        Language.Spanish => "es",
        Language.Ukrainian => "uk",
        Language.Korean => "ko",
        Language.EnglishUs => "en",
        _ => "",
    };

    public static bool SupportsPBXProjectLocalisation(this Language language) => language.GetISOCode() != "";

    /// <summary>The name of a language in the language that is in use.</summary>
    public static string GetUserFriendlyString(this Language language) => LocalisationManager.GetLocalisation(
        "Options/ChangeLanguage/" + (language == Language.Chinese ? "ChineseSimplified" : language.ToString()));

    public static IEnumerable<Language> GetLanguageEnumerator() => Enum.GetValues<Language>();
}
