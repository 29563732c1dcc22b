using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.IO;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;

namespace Tech.General;

/// <summary>String helpers for case, punctuation, white space and spelling.</summary>
public static partial class StringUtility
{
    private static readonly char[] PunctuationCharacters = ['.', ',', '?', '!', '\'', '/'];
    private static readonly char[] PunctuationAndSpace = [.. PunctuationCharacters, ' '];

    private static readonly (string American, string British)[] Spellings =
    [
        ("Color", "Colour"), ("color", "colour"), ("Favorite", "Favourite"), ("favorite", "favourite"),
        ("Gray", "Grey"), ("gray", "grey"), ("Mom", "Mum"), ("mom", "mum"),
    ];

    [return: NotNullIfNotNull(nameof(str))]
    public static string? Capitalize(string? str) =>
        string.IsNullOrEmpty(str) ? str : char.ToUpperInvariant(str[0]) + str[1..];

    /// <summary>Moves every character to another index. Not used at present.</summary>
    public static string Scramble(string str)
    {
        var random = Rand.Fresh();
        var characters = str.ToCharArray();
        for (var i = characters.Length - 1; i > 0; i--)
        {
            var other = random.Next(i);
            (characters[i], characters[other]) = (characters[other], characters[i]);
        }

        return new string(characters);
    }

    /// <summary>Puts a backslash before each double quote. Not used at present.</summary>
    public static string EscapeCharacters(string str) => str.Replace("\"", "\\\"");

    /// <summary>Removes the backslash before each double quote. Not used at present.</summary>
    public static string DescapeCharacters(string str) => str.Replace("\\\"", "\"");

    /// <summary>Not used at present.</summary>
    public static string RemovePunctuation(string str) => Keep(str, static character => !IsPunctuation(character));

    /// <summary>Splits a text at punctuation, keeping empty pieces. Not used at present.</summary>
    public static string[] SplitOnPunctuation(string str, bool splitOnSpaces = false) =>
        str.Split(splitOnSpaces ? PunctuationAndSpace : PunctuationCharacters);

    public static string RemoveWhiteSpace(string str) => ReplaceWhiteSpace(str, "");

    /// <summary>Replaces each run of white space with one replacement.</summary>
    public static string ReplaceWhiteSpace(string str, string replacement) =>
        WhiteSpaceRegex().Replace(str, _ => replacement);

    /// <summary>Not used at present.</summary>
    public static bool DoesContainPunctuation(string str) => str.IndexOfAny(PunctuationCharacters) >= 0;

    /// <summary>Not used at present.</summary>
    public static bool IsPunctuation(char character) => PunctuationCharacters.Contains(character);

    /// <summary>Not used at present.</summary>
    public static bool IsPunctuation(string character) => character.Length == 1 && IsPunctuation(character[0]);

    public static string RemoveNumbers(string stringValue) =>
        Keep(stringValue, static character => !char.IsAsciiDigit(character));

    /// <summary>Not used at present.</summary>
    public static string GetFileNameFromPath(string path) => PathHelper.GetFileName(path);

    /// <summary>Not used at present.</summary>
    public static string LastBitAfterCharacter(string str, char character) => str[(str.LastIndexOf(character) + 1)..];

    /// <summary>Whether a character is an ASCII letter.</summary>
    public static bool IsLetter(char character) => char.IsAsciiLetter(character);

    /// <summary>Not used at present.</summary>
    public static Stream ToStream(string str) => new MemoryStream(Encoding.UTF8.GetBytes(str), writable: false);

    /// <summary>Not used at present.</summary>
    public static void ApplyAlphaNumericSorting(List<string> stringValues) =>
        stringValues.Sort(new AlphaNumericComparer());

    public static string GetNamePossessiveEnglish(string name) =>
        name + (name.EndsWith('s') || name.EndsWith('z') ? "'" : "'s");

    /// <summary>Not used at present.</summary>
    public static string Truncate(string? str, int length)
    {
        if (string.IsNullOrEmpty(str))
            return "";
        return str.Length > length ? str[..length] : str;
    }

    /// <summary>Keeps only the digits, including those of other scripts. Not used at present.</summary>
    public static string ExtractNumbers(string str) => Keep(str, char.IsDigit);

    /// <summary>Not used at present.</summary>
    public static string SortCommaSeparatedValues(string str, char separator = ',') =>
        string.Join(separator + " ", str.Split(separator, StringSplitOptions.TrimEntries).Order());

    /// <summary>Returns the indices of non-overlapping matches. An empty pattern throws on enumeration. Not used at present.</summary>
    public static IEnumerable<int> AllIndexesOf(
        string text, string searchPattern, StringComparison stringComparison = StringComparison.Ordinal)
    {
        if (string.IsNullOrEmpty(searchPattern))
            throw new ArgumentException("Provided a null or empty search pattern", nameof(searchPattern));
        var index = text.IndexOf(searchPattern, stringComparison);
        while (index >= 0)
        {
            yield return index;
            // A match by culture may be shorter than the pattern and end the text.
            var next = index + searchPattern.Length;
            index = next > text.Length ? -1 : text.IndexOf(searchPattern, next, stringComparison);
        }
    }

    /// <summary>Converts to British spelling by replacing letter sequences, even inside other words. Not used at present.</summary>
    public static string ConvertToUk(string text) =>
        Spellings.Aggregate(text, static (result, spelling) => result.Replace(spelling.American, spelling.British));

    /// <summary>Converts to American spelling by replacing letter sequences, even inside other words. Not used at present.</summary>
    public static string ConvertToUs(string text) =>
        Spellings.Aggregate(text, static (result, spelling) => result.Replace(spelling.British, spelling.American));

    private static string Keep(string str, Func<char, bool> kept) => string.Concat(str.Where(kept));

    [GeneratedRegex(@"\s+")]
    private static partial Regex WhiteSpaceRegex();
}
