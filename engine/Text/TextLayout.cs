using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Breaks a shaped text into lines. All lengths are in em, so that a width stands for box width and font size at once.</summary>
internal sealed class TextLayout
{
    // Rounding must not break a line that fits its box exactly.
    private const float Tolerance = 1e-4f;

    private float[] _pens = [];
    private float _lineSpacing;
    private float _paragraphSpacing;

    public List<Line> Lines { get; } = [];

    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <summary>Whether a word was longer than a whole line.</summary>
    public bool HasBrokenWord { get; private set; }

    /// <summary>Where a character begins in its line.</summary>
    public float PenOf(int character) => _pens[character];

    /// <param name="width">Of the lines; infinite for lines that end only where the text says so.</param>
    /// <param name="lineSpacing">What is added between two lines.</param>
    /// <param name="paragraphSpacing">What is added between two paragraphs.</param>
    public void Break(ShapedText text, float width, float lineSpacing, float paragraphSpacing)
    {
        _lineSpacing = lineSpacing;
        _paragraphSpacing = paragraphSpacing;
        Lines.Clear();
        Width = 0;
        Height = 0;
        HasBrokenWord = false;
        if (_pens.Length < text.Length)
            _pens = new float[Math.Max(text.Length, _pens.Length * 2)];
        for (var start = 0; start < text.Length;)
            start = AddLine(text, start, width + Tolerance);
    }

    private int AddLine(ShapedText text, int start, float width)
    {
        var characters = text.Characters;
        var pen = 0f;
        var inked = 0f;
        var end = -1;
        var widthAtEnd = 0f;
        var i = start;
        for (; i < text.Length; i++)
        {
            ref var character = ref characters[i];
            pen = Math.Max(pen, character.Indent);
            _pens[i] = pen;
            if (!character.IsBlank && pen + character.Advance > width && i > start)
            {
                if (end < 0)
                {
                    end = WordBreak(characters, start, i);
                    widthAtEnd = end < 0 ? 0 : _pens[end];
                }

                if (end > 0)
                    return Close(text, start, end, widthAtEnd);
            }

            pen += character.Advance;
            if (!character.IsBlank)
                inked = pen;
            if (character.EndsLine)
                return Close(text, start, i + 1, inked);
            if (!character.MayBreakAfter)
                continue;
            end = i + 1;
            widthAtEnd = inked;
        }

        return Close(text, start, i, inked);
    }

    /// <summary>Returns where to break a word that is longer than its line, or -1 if it is a single grapheme.</summary>
    private int WordBreak(ShapedCharacter[] characters, int start, int at)
    {
        while (at > start && characters[at].IsJoined)
            at--;
        if (at == start)
            return -1;
        HasBrokenWord = true;
        return at;
    }

    private int Close(ShapedText text, int start, int end, float width)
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
        return end;
    }

    // An empty line is itself a gap, which must not grow.
    private static bool EndsParagraph(ShapedText text, in Line line) => line.Width > 0 && text.Characters[line.End - 1].EndsLine;

    /// <param name="End">The character behind the line's last one.</param>
    /// <param name="Baseline">How far below the top of the text the letters stand.</param>
    public readonly record struct Line(int Start, int End, float Width, float Baseline, float Ascent, float Descent);
}
