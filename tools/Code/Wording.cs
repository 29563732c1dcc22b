using System.Text.RegularExpressions;

namespace WrenfoldTools.Code;

/// <summary>Reads texts with two wordings: "a {grey/gray} cat" is "a grey cat" in British and "a gray cat" in American English.</summary>
public static partial class Wording
{
    public static string British(string text) => Choice().Replace(text, "$1");

    public static string In(string culture, string text) => culture == Cultures.American ? American(text) : British(text);

    public static bool Differs(string text) => Choice().IsMatch(text);

    private static string American(string text) => Choice().Replace(text, "$2");

    [GeneratedRegex(@"\{([^{}/]*)/([^{}/]*)\}")]
    private static partial Regex Choice();
}
