using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Tech.Localisation;

namespace WrenfoldTools.Translations;

/// <summary>A word or punctuation mark that the texts of a language use, and others that they must not use in its place.</summary>
internal sealed class Term
{
    private const string Letter = @"[\p{L}\p{M}]";

    /// <summary>Marks the places in Thai texts at which a line can break.</summary>
    private const string ZeroWidthSpace = "\u200B";

    /// <summary>Marks the stressed vowels in the tutor's Ukrainian lines.</summary>
    private const string StressMark = "\u0301";

    private readonly string _name;
    private readonly Regex _names;
    private readonly Regex? _english;

    /// <param name="name">The name to use.</param>
    /// <param name="otherNames">The names to avoid; "*" stands for any letters.</param>
    /// <param name="english">English words, one of which the original must have for the term to apply; none for a term that always applies.</param>
    public Term(Language language, string name, IReadOnlyList<string> otherNames, IReadOnlyList<string> english)
    {
        _name = name;
        var hasSpaces = language is not (Language.Chinese or Language.Japanese or Language.Thai);
        // The longest name wins, since one may contain another.
        var names = otherNames.Select(other => (Text: other, Pattern: $"(?<other>{PatternOf(other, hasSpaces)})"))
            .Append((Text: name, Pattern: PatternOf(name, hasSpaces)))
            .OrderByDescending(static alternative => alternative.Text.Length);
        _names = Compile(names.Select(static alternative => alternative.Pattern));
        _english = english.Count == 0 ? null : Compile(english.Select(static word => PatternOf(word, hasSpaces: true)));
    }

    /// <summary>Describes the first wrong name in a text; null if there is none.</summary>
    public string? FindProblem(Translation translation)
    {
        if (_english?.IsMatch(translation.English) == false)
            return null;
        var text = translation.Text.Replace(ZeroWidthSpace, "").Replace(StressMark, "");
        var other = _names.Matches(text).Select(static match => match.Groups["other"]).FirstOrDefault(static group => group.Success);
        return other == null ? null : $"write \"{_name}\", not \"{other.Value}\"";
    }

    private static Regex Compile(IEnumerable<string> patterns) =>
        new(string.Join('|', patterns), RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);

    private static string PatternOf(string name, bool hasSpaces)
    {
        var plain = name.Replace(ZeroWidthSpace, "");
        var pattern = Regex.Escape(plain).Replace(@"\*", Letter + "*");
        if (!hasSpaces)
            return pattern;
        var start = char.IsLetter(plain[0]) ? $"(?<!{Letter})" : "";
        var end = char.IsLetter(plain[^1]) ? $"(?!{Letter})" : "";
        return start + pattern + end;
    }
}
