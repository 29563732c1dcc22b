using System;
using System.Collections.Generic;
using System.Text;
using Tech.General;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Splits identifiers into words: "ButtonPlayNow2" is "button play now 2".</summary>
internal static class Names
{
    /// <summary>The words of a name in lower case.</summary>
    public static IReadOnlyList<string> Words(string name)
    {
        var text = new StringBuilder();
        for (var i = 0; i < name.Length; i++)
        {
            if (IsWordStart(name, i))
                text.Append(' ');
            text.Append(char.IsLetterOrDigit(name[i]) ? char.ToLowerInvariant(name[i]) : ' ');
        }

        return text.ToString().Split(' ', StringSplitOptions.RemoveEmptyEntries);
    }

    /// <summary>The words as a text with a capital at the beginning, such as "Play now".</summary>
    public static string Sentence(IEnumerable<string> words) => string.Join(' ', words).UppercaseFirst();

    private static bool IsWordStart(string name, int index)
    {
        if (index == 0)
            return false;
        var previous = name[index - 1];
        if (char.IsAsciiDigit(name[index]))
            return !char.IsAsciiDigit(previous);
        if (!char.IsUpper(name[index]))
            return false;
        // Of several capitals, the last one begins a word if a small letter follows: "UIText" is "ui text".
        return !char.IsUpper(previous) || (index + 1 < name.Length && char.IsLower(name[index + 1]));
    }
}
