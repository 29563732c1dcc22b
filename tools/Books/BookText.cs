using System.Text.RegularExpressions;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Prepares the texts of books for their pages.</summary>
internal static partial class BookText
{
    /// <summary>A text as a page shows it: in one variety of English, and with curved quotation marks.</summary>
    public static string Printed(string culture, string text) => OpeningMark().Replace(Wording.In(culture, text), "“").Replace('"', '”');

    /// <summary>A quotation mark at the beginning of a word.</summary>
    [GeneratedRegex("""(?<!\S)"(?=\S)""")]
    private static partial Regex OpeningMark();
}
