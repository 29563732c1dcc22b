using System;
using System.Collections.Generic;

namespace Tech.General;

/// <summary>Compares strings in natural order, with embedded numbers compared by value. Not used at present.</summary>
public sealed class AlphaNumericComparer : IComparer<string?>
{
    public int Compare(string? s1, string? s2)
    {
        if (string.IsNullOrEmpty(s1) || string.IsNullOrEmpty(s2))
            return Rank(s1) - Rank(s2);
        // Names that begin with a symbol come first.
        var first = char.IsLetterOrDigit(s1[0]).CompareTo(char.IsLetterOrDigit(s2[0]));
        if (first != 0)
            return first;

        var i = 0;
        var j = 0;
        while (i < s1.Length && j < s2.Length)
        {
            var order = char.IsDigit(s1[i]) && char.IsDigit(s2[j])
                ? CompareNumbers(TakeNumber(s1, ref i), TakeNumber(s2, ref j))
                : CompareCharacters(s1[i++], s2[j++]);
            if (order != 0)
                return order;
        }

        return (s1.Length - i).CompareTo(s2.Length - j);
    }

    /// <summary>Ranks null before the empty text, and both before all others.</summary>
    private static int Rank(string? text) => text switch
    {
        null => 0,
        "" => 1,
        _ => 2,
    };

    private static ReadOnlySpan<char> TakeNumber(string text, ref int position)
    {
        var start = position;
        while (position < text.Length && char.IsDigit(text[position]))
            position++;
        return text.AsSpan(start, position - start);
    }

    private static int CompareNumbers(ReadOnlySpan<char> a, ReadOnlySpan<char> b)
    {
        var significantA = a.TrimStart('0');
        var significantB = b.TrimStart('0');
        var order = significantA.Length.CompareTo(significantB.Length);
        if (order == 0)
            order = significantA.SequenceCompareTo(significantB);
        // For equal numbers, the one with more leading zeros comes first.
        return order != 0 ? order : b.Length.CompareTo(a.Length);
    }

    /// <summary>Orders digits before punctuation and punctuation before letters, ignoring case.</summary>
    private static int CompareCharacters(char a, char b)
    {
        var digits = char.IsDigit(b).CompareTo(char.IsDigit(a));
        if (digits != 0)
            return digits;
        var letters = char.IsLetter(a).CompareTo(char.IsLetter(b));
        if (letters != 0)
            return letters;
        return char.IsLetter(a) ? char.ToLowerInvariant(a) - char.ToLowerInvariant(b) : a - b;
    }
}
