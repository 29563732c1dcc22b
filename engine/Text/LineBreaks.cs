using System.Globalization;

namespace GameEngine;

/// <summary>Tells where a text may be broken into lines: after spaces, and before and after Chinese and Japanese characters.</summary>
internal static class LineBreaks
{
    /// <summary>Closing punctuation and small kana, which must not begin a line.</summary>
    private const string NeverFirst =
        "、。，．！？：；）］｝」』】〉》〕〗〙〛’”…‥・ー〜～％々゛゜ヽヾゝゞぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶ!?,.:;)]}%»";

    /// <summary>Opening punctuation, which must not end a line.</summary>
    private const string NeverLast = "（［｛「『【〈《〔〖〘〚‘“([{«￥＄";

    private const char ZeroWidthSpace = '\u200B';

    public static bool IsSpace(char character) => character is ' ' or '\t' or '\u3000' or ZeroWidthSpace;

    public static bool IsLineEnd(char character) => character is '\n' or '\u2028';

    /// <summary>Whether a line may be broken between two adjacent characters.</summary>
    public static bool CanBreakBetween(char before, char after)
    {
        if (IsSpace(before))
            return !IsSpace(after);
        if (IsSpace(after) || IsJoined(after))
            return false;
        if (!IsIdeographic(before) && !IsIdeographic(after))
            return false;
        return !NeverFirst.Contains(after) && !NeverLast.Contains(before);
    }

    /// <summary>Whether a character must stay on the same line as the one before it.</summary>
    public static bool IsJoined(char character)
    {
        if (character < '\u0300')
            return false;
        // Thai vowels that follow their consonant count as letters, but can't begin a line either.
        if (character is '\u0E30' or '\u0E32' or '\u0E33' or '\u0E45' or '\u200D' || char.IsLowSurrogate(character))
            return true;
        return char.GetUnicodeCategory(character) is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark
            or UnicodeCategory.SpacingCombiningMark;
    }

    /// <summary>Whether a character is a Han character, a kana or one of their punctuation marks. Korean is broken at spaces, like English.</summary>
    private static bool IsIdeographic(char character) => character is
        (>= '\u2E80' and <= '\u312F')
        or (>= '\u31A0' and <= '\uA4CF')
        or (>= '\uF900' and <= '\uFAFF')
        or (>= '\uFF01' and <= '\uFF9F')
        or (>= '\uD840' and <= '\uD888');
}
