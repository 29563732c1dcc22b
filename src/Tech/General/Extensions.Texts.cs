using System;
using System.Collections.Generic;

namespace Tech.General;

public static partial class Extensions
{
    /// <summary>Forms the plural from the last letter alone, so exceptions such as "toy" and "box" come out wrong. Not used at present.</summary>
    public static string MakePlural(this string word) => word[^1] switch
    {
        'o' or 's' => word + "es",
        'y' => word[..^1] + "ies",
        _ => word + "s",
    };

    /// <summary>
    /// Searches a string that may be null. Call it through the class name, because the string's own method takes precedence. Not used at present.
    /// </summary>
    public static bool Contains(this string? source, string? toCheck, StringComparison comp) =>
        source != null && toCheck != null && source.IndexOf(toCheck, comp) >= 0;

    /// <summary>Replaces the first occurrence of a text. Not used at present.</summary>
    public static string ReplaceFirst(this string text, string search, string replace)
    {
        var index = text.IndexOf(search, StringComparison.Ordinal);
        return index < 0 ? text : string.Concat(text.AsSpan(0, index), replace, text.AsSpan(index + search.Length));
    }

    public static string UppercaseFirst(this string? s) => StringUtility.Capitalize(s) ?? "";

    /// <summary>Not used at present.</summary>
    public static string Reverse(this string source)
    {
        var characters = source.ToCharArray();
        Array.Reverse(characters);
        return new string(characters);
    }

    /// <summary>Finds the substrings that start with one marker (included) and end before another. Not used at present.</summary>
    public static List<string> FindTextBetween(this string source, string from, string to)
    {
        var pieces = new List<string>();
        var start = source.IndexOf(from, StringComparison.Ordinal);
        while (start >= 0)
        {
            var end = source.IndexOf(to, start + from.Length, StringComparison.Ordinal);
            if (end < 0)
                break;
            pieces.Add(source[start..end]);
            start = source.IndexOf(from, end + to.Length, StringComparison.Ordinal);
        }

        return pieces;
    }

    /// <summary>Returns the index of the nth occurrence, or -1. Occurrences may overlap. Not used at present.</summary>
    public static int IndexOfNth(this string input, string value, int startIndex, int nth)
    {
        if (nth < 1)
            throw new NotSupportedException("Param 'nth' must be greater than 0!");
        var index = input.IndexOf(value, startIndex, StringComparison.Ordinal);
        for (var occurrence = 1; occurrence < nth && index >= 0; occurrence++)
            index = input.IndexOf(value, index + 1, StringComparison.Ordinal);
        return index;
    }

    /// <summary>Appends a character unless the text ends with it. Not used at present.</summary>
    public static string EnsureEndsWith(this string str, char endsWithCharacter) =>
        str.EndsWith(endsWithCharacter) ? str : str + endsWithCharacter;

    /// <summary>Appends a full stop unless the text ends with one, or with a question or exclamation mark. Not used at present.</summary>
    public static string EnsureEndsWithFullStop(this string str) => str[^1] is '.' or '!' or '?' ? str : str + ".";

    /// <summary>Returns the path's folder, with a slash at its end; "" if the path has no slash.</summary>
    public static string GetParentDir(this string path) => path[..(path.LastIndexOf('/') + 1)];

    /// <summary>Returns the parent of the path's folder, with a slash at its end.</summary>
    public static string GetOneUpDir(this string path)
    {
        var folder = path.GetParentDir();
        if (folder == "")
            throw new ArgumentException($"The path \"{path}\" has no folder", nameof(path));
        return folder[..^1].GetParentDir();
    }
}
