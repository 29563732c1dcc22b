using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Lays out a text in its box: parses its markup, shapes it, chooses its size, and positions its lines and characters.</summary>
internal sealed class TextBlock
{
    /// <summary>The difference between the font sizes that automatic sizing tries.</summary>
    private const float SizeStep = 0.5f;

    private static readonly TagReader Reader = new();

    private readonly TextLayout _layout = new();

    public TaggedText Tagged { get; } = new();

    public ShapedText Shaped { get; } = new();

    public List<TextCharacter> Characters { get; } = [];

    public List<TextWord> Words { get; } = [];

    public List<TextLine> Lines { get; } = [];

    /// <summary>The font size, whether it was set or chosen automatically.</summary>
    public float Size { get; private set; }

    /// <summary>The length of one em in the text's space.</summary>
    public float Em { get; private set; }

    /// <summary>The width and height of all lines.</summary>
    public Vector2 Extent => new Vector2(_layout.Width, _layout.Height) * Em;

    /// <summary>Parses and shapes a text. <see cref="Arrange"/> must follow.</summary>
    public void Read(ReadOnlySpan<char> text, Font font, bool tags, bool bold, bool kerning)
    {
        Reader.Read(text, tags, bold, Tagged);
        TextShaper.Shape(Tagged, font, kerning, Shaped);
        FindWords(Tagged.Characters, Words);
    }

    /// <summary>Chooses the size of the text, and positions its lines and characters.</summary>
    public void Arrange(in TextSettings settings)
    {
        var box = BoxOf(settings);
        Size = settings.AutoSize ? LargestFittingSize(box.Size, settings) : settings.Size;
        Em = Size * settings.Unit;
        Break(box.Width, Em, settings, settings.IsBalanced);
        Place(box, settings.Alignment);
    }

    /// <summary>Returns the size that the text would have in lines of the given width. <see cref="Arrange"/> must follow.</summary>
    public Vector2 Measure(float width, in TextSettings settings)
    {
        var em = (settings.AutoSize ? settings.MaxSize : settings.Size) * settings.Unit;
        Break(width, em, settings);
        return new Vector2(_layout.Width, _layout.Height) * em;
    }

    /// <summary>Returns the height of the lines in which anything is visible while only the given number of characters is shown.</summary>
    public float HeightOf(int characters)
    {
        var top = float.MinValue;
        var bottom = float.MaxValue;
        foreach (var line in Lines)
        {
            if (!HasVisible(line, characters))
                continue;
            top = Math.Max(top, line.Ascender);
            bottom = Math.Min(bottom, line.Descender);
        }

        return Math.Max(top - bottom, 0);
    }

    /// <summary>Returns the index of the link at a point, or -1.</summary>
    public int LinkAt(Vector2 point)
    {
        for (var i = 0; i < Tagged.Links.Count; i++)
        {
            var link = Tagged.Links[i];
            for (var character = link.First; character < link.First + link.Length; character++)
            {
                var position = Characters[character];
                if (new Rect(position.BottomLeft, new Vector2(position.BottomRight.X, position.Ascender) - position.BottomLeft).Contains(point))
                    return i;
            }
        }

        return -1;
    }

    /// <summary>Returns the caret position before a character, or after the last one, on the baseline.</summary>
    public Vector2 CaretAt(int character, in TextSettings settings)
    {
        if (Characters.Count == 0)
            return EmptyCaret(settings);
        if (character >= Characters.Count)
            return new Vector2(EdgeOf(Characters.Count - 1, isEnd: true), Characters[^1].Baseline);
        var next = Math.Max(character, 0);
        return new Vector2(EdgeOf(next, isEnd: false), Characters[next].Baseline);
    }

    /// <summary>Returns the index of the character before which the caret is nearest to a point.</summary>
    public int CaretNearestTo(Vector2 point)
    {
        foreach (var line in Lines)
        {
            if (point.Y < line.Descender && line != Lines[^1])
                continue;
            return CaretInLine(line, point.X);
        }

        return 0;
    }

    private int CaretInLine(in TextLine line, float x)
    {
        var end = Shaped.Characters[line.Last].EndsLine ? line.Last : line.Last + 1;
        var nearest = end;
        var smallestDistance = float.MaxValue;
        for (var i = line.First; i <= end; i++)
        {
            var isAfterLine = i > line.Last;
            if (!isAfterLine && Shaped.Characters[i].IsJoined)
                continue;
            var distance = MathF.Abs((isAfterLine ? EdgeOf(line.Last, isEnd: true) : EdgeOf(i, isEnd: false)) - x);
            if (distance >= smallestDistance)
                continue;
            nearest = i;
            smallestDistance = distance;
        }

        return nearest;
    }

    /// <summary>The x coordinate at which a character begins or ends in the direction of its writing.</summary>
    private float EdgeOf(int character, bool isEnd)
    {
        var isRight = isEnd != (Shaped.Characters[character].Level == TextDirection.RightToLeft);
        return isRight ? Characters[character].BottomRight.X : Characters[character].BottomLeft.X;
    }

    private Vector2 EmptyCaret(in TextSettings settings)
    {
        var box = BoxOf(settings);
        var free = box.Height - (Shaped.Face.Ascent + Shaped.Face.Descent) * Em;
        return new Vector2(
            box.X + box.Width * UiAlignmentShare.Left(settings.Alignment),
            box.Top - free * UiAlignmentShare.Above(settings.Alignment) - Shaped.Face.Ascent * Em);
    }

    private bool HasVisible(in TextLine line, int characters)
    {
        for (var i = line.First; i <= line.Last && i < characters; i++)
        {
            if (!Shaped.Characters[i].IsSpace)
                return true;
        }

        return false;
    }

    private static Rect BoxOf(in TextSettings settings)
    {
        var margin = settings.Margin;
        return new Rect(
            settings.Box.X + margin.X,
            settings.Box.Y + margin.W,
            Math.Max(settings.Box.Width - margin.X - margin.Z, 0),
            Math.Max(settings.Box.Height - margin.Y - margin.W, 0));
    }

    private void Break(float width, float em, in TextSettings settings, bool isBalanced = false)
    {
        var lineWidth = settings.Wraps && em > 0 ? width / em : float.PositiveInfinity;
        _layout.Break(Shaped, lineWidth, settings.LineSpacing, settings.ParagraphSpacing, isBalanced);
    }

    /// <summary>Returns the largest size at which the text fits without breaking a word, or the smallest one if it fits at none.</summary>
    private float LargestFittingSize(Vector2 room, in TextSettings settings)
    {
        var maxSteps = Math.Max((int)MathF.Ceiling((settings.MaxSize - settings.MinSize) / SizeStep), 0);
        var low = 0;
        var high = maxSteps;
        // Search by steps down from the largest size, so that the largest size itself is tried too.
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (Fits(room, settings.MaxSize - middle * SizeStep, settings))
                high = middle;
            else
                low = middle + 1;
        }

        return Math.Max(settings.MaxSize - low * SizeStep, Math.Min(settings.MinSize, settings.MaxSize));
    }

    private bool Fits(Vector2 room, float size, in TextSettings settings)
    {
        const float Tolerance = 1.0001f;
        var em = size * settings.Unit;
        Break(room.X, em, settings);
        return !_layout.HasBrokenWord && _layout.Width * em <= room.X * Tolerance && _layout.Height * em <= room.Y * Tolerance;
    }

    private void Place(Rect box, UiAlignment alignment)
    {
        Characters.Clear();
        Lines.Clear();
        var free = box.Height - _layout.Height * Em;
        var top = box.Top - free * UiAlignmentShare.Above(alignment);
        foreach (var line in _layout.Lines)
        {
            var left = box.X + (box.Width - line.Width * Em) * UiAlignmentShare.Left(alignment);
            var baseline = top - line.Baseline * Em;
            Lines.Add(new TextLine(
                line.Start, line.End - 1, line.Width * Em, baseline, baseline + line.Ascent * Em, baseline - line.Descent * Em));
            for (var i = line.Start; i < line.End; i++)
                PlaceCharacter(i, left, baseline);
        }
    }

    private void PlaceCharacter(int at, float left, float baseline)
    {
        ref var shaped = ref Shaped.Characters[at];
        var x = left + _layout.PenOf(at) * Em;
        var bottom = baseline - shaped.Descent * Em;
        Characters.Add(new TextCharacter
        {
            Character = Tagged.Characters[at],
            BottomLeft = new Vector2(x, bottom),
            BottomRight = new Vector2(x + shaped.Advance * Em, bottom),
            Ascender = baseline + shaped.Ascent * Em,
            Descender = bottom,
            Baseline = baseline,
        });
    }

    /// <summary>Finds the words of a text, without the punctuation around them.</summary>
    /// <remarks>
    /// A run without letters, such as "?!", is a word too, unless it consists of one of the marks - , . ? ! alone or repeated, such as "...". The program
    /// splits plain sentences by the same rule, to find their words in <see cref="RichText.Words"/>.
    /// </remarks>
    private static void FindWords(ReadOnlySpan<char> characters, List<TextWord> words)
    {
        words.Clear();
        for (var start = 0; start < characters.Length; start++)
        {
            if (IsGap(characters[start]))
                continue;
            var end = start + 1;
            while (end < characters.Length && !IsGap(characters[end]))
                end++;
            if (!IsRepeatedMark(characters[start..end]))
                words.Add(Trimmed(characters, start, end));
            start = end;
        }
    }

    private static bool IsGap(char character) => character is ' ' or '\t' or '\n' or '\r' or '\u2028';

    /// <summary>Whether a run consists of one of the marks - , . ? ! alone or repeated.</summary>
    private static bool IsRepeatedMark(ReadOnlySpan<char> run) => "-,.?!".Contains(run[0]) && run.IndexOfAnyExcept(run[0]) < 0;

    private static TextWord Trimmed(ReadOnlySpan<char> characters, int start, int end)
    {
        var first = start;
        var last = end - 1;
        while (first < end && !IsLetter(characters[first]))
            first++;
        if (first == end)
            return new TextWord(start, last);
        while (!IsLetter(characters[last]))
            last--;
        return new TextWord(first, last);
    }

    private static bool IsLetter(char character) => char.IsLetterOrDigit(character) || LineBreaks.IsJoined(character);
}
