using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Breaks a shaped text into lines. All lengths are in em, so that the result depends only on the box width divided by the font size.</summary>
internal sealed class TextLayout
{
    // Rounding must not break a line that fits its box exactly.
    private const float Tolerance = 1e-4f;

    /// <summary>The precision with which the width of balanced lines is searched, in em.</summary>
    private const float BalancePrecision = 0.05f;

    private float[] _pens = [];
    private float _lineSpacing;
    private float _paragraphSpacing;

    public List<Line> Lines { get; } = [];

    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <summary>Whether a word was longer than a whole line.</summary>
    public bool HasBrokenWord { get; private set; }

    /// <summary>The distance of a character from the start of its line.</summary>
    public float PenOf(int character) => _pens[character];

    /// <summary>Breaks a text into <see cref="Lines"/>.</summary>
    /// <param name="text">The shaped text.</param>
    /// <param name="width">The greatest width of a line; infinity ends lines only at line breaks.</param>
    /// <param name="lineSpacing">The additional distance between two lines.</param>
    /// <param name="paragraphSpacing">The further distance between two paragraphs.</param>
    /// <param name="isBalanced">Whether the lines of a paragraph become about equally long.</param>
    public void Break(ShapedText text, float width, float lineSpacing, float paragraphSpacing, bool isBalanced = false)
    {
        _lineSpacing = lineSpacing;
        _paragraphSpacing = paragraphSpacing;
        Lines.Clear();
        Width = 0;
        Height = 0;
        HasBrokenWord = false;
        if (_pens.Length < text.Length)
            _pens = new float[Math.Max(text.Length, _pens.Length * 2)];
        var lineWidth = width;
        for (var start = 0; start < text.Length;)
        {
            if (isBalanced && IsParagraphStart(text, start))
                lineWidth = BalancedWidth(text, start, width);
            start = AddLine(text, start, lineWidth);
        }
    }

    private static bool IsParagraphStart(ShapedText text, int at) => at == 0 || text.Characters[at - 1].EndsLine;

    /// <summary>Returns the narrowest width at which a paragraph takes no more lines than at the full width, or the full width for a single line.</summary>
    private float BalancedWidth(ShapedText text, int start, float width)
    {
        var lineCount = CountLines(text, start, width, int.MaxValue);
        if (lineCount == 1)
            return width;
        var tooNarrow = 0f;
        var narrowest = width;
        while (narrowest - tooNarrow > BalancePrecision)
        {
            var middle = (tooNarrow + narrowest) / 2;
            if (CountLines(text, start, middle, lineCount) <= lineCount)
                narrowest = middle;
            else
                tooNarrow = middle;
        }

        return narrowest;
    }

    /// <summary>Counts the lines of a paragraph, up to one more than the limit. A broken word counts as too many, unless the limit is int.MaxValue.</summary>
    private int CountLines(ShapedText text, int start, float width, int limit)
    {
        var count = 0;
        do
        {
            var line = FindLine(text, start, width);
            if (line.BreaksWord && limit < int.MaxValue)
                return limit + 1;
            start = line.End;
            count++;
        }
        while (count <= limit && start < text.Length && !IsParagraphStart(text, start));
        return count;
    }

    private int AddLine(ShapedText text, int start, float width)
    {
        var line = FindLine(text, start, width);
        HasBrokenWord |= line.BreaksWord;
        if (text.HasRightToLeft)
            Reorder(text.Characters, start, line.End);
        StackLine(text, start, line.End, line.Width);
        return line.End;
    }

    /// <summary>Finds the end of a line, and positions its characters.</summary>
    private LineEnd FindLine(ShapedText text, int start, float width)
    {
        var characters = text.Characters;
        var pen = 0f;
        var widthWithoutSpaces = 0f;
        var lastBreak = -1;
        var widthAtLastBreak = 0f;
        var i = start;
        for (; i < text.Length; i++)
        {
            ref var character = ref characters[i];
            pen = Math.Max(pen, character.Indent);
            _pens[i] = pen;
            if (!character.IsSpace && pen + character.Advance > width + Tolerance && i > start)
            {
                if (lastBreak > 0)
                    return new LineEnd(lastBreak, widthAtLastBreak, BreaksWord: false);
                var wordBreak = WordBreak(characters, start, i);
                if (wordBreak > 0)
                    return new LineEnd(wordBreak, _pens[wordBreak], BreaksWord: true);
            }

            pen += character.Advance;
            if (!character.IsSpace)
                widthWithoutSpaces = pen;
            if (character.EndsLine)
                return new LineEnd(i + 1, widthWithoutSpaces, BreaksWord: false);
            if (!character.MayBreakAfter)
                continue;
            lastBreak = i + 1;
            widthAtLastBreak = widthWithoutSpaces;
        }

        return new LineEnd(i, widthWithoutSpaces, BreaksWord: false);
    }

    /// <summary>Returns where to break a word that is longer than its line, or -1 if it is a single grapheme.</summary>
    private static int WordBreak(ShapedCharacter[] characters, int start, int at)
    {
        while (at > start && characters[at].IsJoined)
            at--;
        return at == start ? -1 : at;
    }

    /// <summary>Places the parts of a line that run from right to left in their own order, except for the numbers within them.</summary>
    private void Reorder(ShapedCharacter[] characters, int start, int end)
    {
        for (var level = TextDirection.Number; level >= TextDirection.RightToLeft; level--)
        {
            for (var i = start; i < end; i++)
            {
                var first = i;
                while (i < end && characters[i].Level >= level)
                    i++;
                Mirror(characters, first, i);
            }
        }
    }

    /// <summary>Reverses the order of characters. Blanks at the end of a line then lie to the left of its text, and don't move it.</summary>
    private void Mirror(ShapedCharacter[] characters, int start, int end)
    {
        var textEnd = end;
        while (textEnd > start && characters[textEnd - 1].IsSpace)
            textEnd--;
        var left = float.MaxValue;
        var right = float.MinValue;
        for (var i = start; i < textEnd; i++)
        {
            left = Math.Min(left, _pens[i]);
            right = Math.Max(right, _pens[i] + characters[i].Advance);
        }

        for (var i = start; i < end; i++)
            _pens[i] = left + right - _pens[i] - characters[i].Advance;
    }

    /// <summary>Adds a line below the previous ones.</summary>
    private void StackLine(ShapedText text, int start, int end, float width)
    {
        var ascent = float.MinValue;
        var descent = float.MinValue;
        for (var i = start; i < end; i++)
        {
            ref var character = ref text.Characters[i];
            ascent = Math.Max(ascent, character.Ascent);
            descent = Math.Max(descent, character.Descent);
        }

        if (Lines.Count > 0)
            Height += text.Face.LineGap + _lineSpacing + (EndsParagraph(text, Lines[^1]) ? _paragraphSpacing : 0);
        Lines.Add(new Line(start, end, width, Height + ascent, ascent, descent));
        Height += ascent + descent;
        Width = Math.Max(Width, width);
    }

    // An empty line already separates two paragraphs, so it gets no further spacing.
    private static bool EndsParagraph(ShapedText text, in Line line) => line.Width > 0 && text.Characters[line.End - 1].EndsLine;

    /// <summary>A line of the text.</summary>
    /// <param name="Start">The index of the first character.</param>
    /// <param name="End">The index after the last character.</param>
    /// <param name="Width">The width without spaces at the end.</param>
    /// <param name="Baseline">The distance of the baseline from the top of the text.</param>
    public readonly record struct Line(int Start, int End, float Width, float Baseline, float Ascent, float Descent);

    /// <summary>The end of a line that has been found.</summary>
    /// <param name="End">The index after the last character.</param>
    /// <param name="Width">The width without spaces at the end.</param>
    private readonly record struct LineEnd(int End, float Width, bool BreaksWord);
}
