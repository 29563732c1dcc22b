using System;
using System.Globalization;

namespace GameEngine;

/// <summary>Finds the neighbouring caret positions in a text, at grapheme, code point or word boundaries.</summary>
internal static class CaretPositions
{
    public static int Next(string text, int caret) =>
        caret < text.Length ? caret + StringInfo.GetNextTextElementLength(text, caret) : caret;

    public static int Previous(string text, int caret)
    {
        var previous = 0;
        for (var position = 0; position < caret; position = Next(text, position))
            previous = position;
        return previous;
    }

    /// <summary>Returns the start of the code point before the caret. In some scripts, one letter consists of several.</summary>
    public static int PreviousCharacter(string text, int caret) =>
        Math.Max(0, caret > 1 && char.IsSurrogatePair(text, caret - 2) ? caret - 2 : caret - 1);

    public static int NextWord(string text, int caret)
    {
        while (caret < text.Length && !char.IsWhiteSpace(text[caret]))
            caret++;
        while (caret < text.Length && char.IsWhiteSpace(text[caret]))
            caret++;
        return caret;
    }

    public static int PreviousWord(string text, int caret)
    {
        while (caret > 0 && char.IsWhiteSpace(text[caret - 1]))
            caret--;
        while (caret > 0 && !char.IsWhiteSpace(text[caret - 1]))
            caret--;
        return caret;
    }
}
