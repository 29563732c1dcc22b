using System;
using System.Collections.Generic;

namespace Client.Localisation;

/// <summary>Extension methods for languages: codes, names and font style.</summary>
public static class LanguageExtensions
{
    /// <summary>Returns <see cref="FontStyle.Bold"/> if texts in the language may be bold, which only British English texts may.</summary>
    public static FontStyle GetFontStyle(this Language language) => language == Language.English ? FontStyle.Bold : FontStyle.Normal;

    /// <summary>Returns the code by which the build tools for iOS name the language, or "" if they do not support it. Not used at present.</summary>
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

    /// <summary>Not used at present.</summary>
    public static bool SupportsPBXProjectLocalisation(this Language language) => language.GetISOCode() != "";

    /// <summary>Returns the name of a language, in the language of the user interface. Not used at present.</summary>
    public static string GetUserFriendlyString(this Language language) => LocalisationManager.GetLocalisation(
        "Options/ChangeLanguage/" + (language == Language.Chinese ? "ChineseSimplified" : language.ToString()));

    /// <summary>Returns all languages.</summary>
    public static IEnumerable<Language> GetLanguageEnumerator() => Enum.GetValues<Language>();
}
