using System;

namespace GameEngine;

/// <summary>Finds the parts of a text that are written from right to left, such as Arabic and Hebrew names.</summary>
internal static class TextDirection
{
    /// <summary>The level of characters that run from right to left.</summary>
    public const byte RightToLeft = 1;

    /// <summary>The level of numbers among such characters, which run from left to right. All other characters have the level 0.</summary>
    public const byte Number = 2;

    // The Unicode blocks from Hebrew to Arabic Extended-A.
    private const char FirstRightToLeft = '\u0590';
    private const char LastRightToLeft = '\u08FF';

    /// <summary>Sets the level of the characters that don't have the level 0.</summary>
    /// <remarks>
    /// Blanks and punctuation run like the letters around them. At the edge of a part they run from left to right, like the languages of the program,
    /// unless the text has no letters from left to right.
    /// </remarks>
    /// <returns>Whether any character runs from right to left.</returns>
    public static bool Mark(ReadOnlySpan<char> text, Span<ShapedCharacter> characters)
    {
        if (!text.ContainsAnyInRange(FirstRightToLeft, LastRightToLeft))
            return false;
        for (var start = 0; start < text.Length; start++)
        {
            var end = start;
            while (end < text.Length && !IsLeftToRight(text[end]))
                end++;
            var part = text[start..end];
            var first = part.IndexOfAnyInRange(FirstRightToLeft, LastRightToLeft);
            var last = part.LastIndexOfAnyInRange(FirstRightToLeft, LastRightToLeft);
            if (part.Length == text.Length)
                MarkPart(part, characters);
            else if (first >= 0)
                MarkPart(part[first..(last + 1)], characters[(start + first)..]);
            start = end;
        }

        return true;
    }

    private static void MarkPart(ReadOnlySpan<char> text, Span<ShapedCharacter> characters)
    {
        for (var i = 0; i < text.Length; i++)
            characters[i].Level = IsInNumber(text, i) ? Number : RightToLeft;
    }

    private static bool IsLeftToRight(char character) =>
        char.IsLetter(character) && character is (< FirstRightToLeft or > LastRightToLeft);

    private static bool IsInNumber(ReadOnlySpan<char> text, int at)
    {
        if (char.IsDigit(text[at]))
            return true;
        return text[at] is '.' or ',' or ':' or '/'
            && at > 0 && at + 1 < text.Length && char.IsDigit(text[at - 1]) && char.IsDigit(text[at + 1]);
    }
}
