using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Reads the names that engineers gave: "ButtonPlayNow2" are the words "button play now 2".</summary>
internal static class Names
{
    /// <summary>The words in lower case.</summary>
    public static IReadOnlyList<string> Words(string name)
    {
        var text = new StringBuilder();
        for (var i = 0; i < name.Length; i++)
        {
            var isStart = i > 0
                && ((char.IsUpper(name[i]) && (!char.IsUpper(name[i - 1]) || (i + 1 < name.Length && char.IsLower(name[i + 1]))))
                    || (char.IsAsciiDigit(name[i]) && !char.IsAsciiDigit(name[i - 1])));
            if (isStart)
                text.Append(' ');
            text.Append(char.IsLetterOrDigit(name[i]) ? char.ToLowerInvariant(name[i]) : ' ');
        }

        return text.ToString().Split(' ', StringSplitOptions.RemoveEmptyEntries);
    }

    /// <summary>Whether any word of the name, or all of them written as one, is in the set.</summary>
    public static bool HasWord(string name, IReadOnlySet<string> words)
    {
        var own = Words(name);
        return own.Any(words.Contains) || words.Contains(string.Concat(own));
    }

    /// <summary>Words as a text for people: "Play now".</summary>
    public static string Sentence(IEnumerable<string> words)
    {
        var text = string.Join(' ', words);
        return text.Length == 0 ? "" : char.ToUpperInvariant(text[0]) + text[1..];
    }
}
