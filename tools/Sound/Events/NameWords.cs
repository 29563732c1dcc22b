using System.Collections.Generic;
using System.Text.RegularExpressions;
using WrenfoldTools.Content.Recipes;

namespace WrenfoldTools.Sound;

/// <summary>Splits names, such as those of events and clips, into words without digits.</summary>
internal static partial class NameWords
{
    /// <summary>Returns the words in lower case: "WindmillFast2" has the words "windmill" and "fast".</summary>
    public static IReadOnlyList<string> Of(string name) => Names.Words(NonLetter().Replace(name, " "));

    [GeneratedRegex(@"\P{L}")]
    private static partial Regex NonLetter();
}
