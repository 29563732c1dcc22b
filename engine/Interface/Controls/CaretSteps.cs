using System;
using System.Globalization;

namespace GameEngine;

/// <summary>Finds caret positions in a text, at grapheme or word boundaries.</summary>
internal static class CaretSteps
{
    public static int After(string text, int caret) =>
        caret < text.Length ? caret + StringInfo.GetNextTextElementLength(text, caret) : caret;

    public static int Before(string text, int caret)
    {
        var before = 0;
        for (var at = 0; at < caret; at = After(text, at))
            before = at;
        return before;
    }

    /// <summary>Returns the start of the last typed mark; in some scripts one letter carries several.</summary>
    public static int BeforeMark(string text, int caret) =>
        Math.Max(0, caret > 1 && char.IsSurrogatePair(text, caret - 2) ? caret - 2 : caret - 1);

    public static int AfterWord(string text, int caret)
    {
        while (caret < text.Length && !char.IsWhiteSpace(text[caret]))
            caret++;
        while (caret < text.Length && char.IsWhiteSpace(text[caret]))
            caret++;
        return caret;
    }

    public static int BeforeWord(string text, int caret)
    {
        while (caret > 0 && char.IsWhiteSpace(text[caret - 1]))
            caret--;
        while (caret > 0 && !char.IsWhiteSpace(text[caret - 1]))
            caret--;
        return caret;
    }
}
