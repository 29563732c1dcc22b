using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Dialogue;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.UIs.FormattedText;

/// <summary>Shows pictures beside the target words of a text, and plays the recording of a target word that is tapped.</summary>
/// <remarks>The plain sentence must have the same words as the displayed text, except for the picture marker after each word with a picture.</remarks>
public sealed class FormattedTextDisplay
{
    /// <summary>The extra tap area above, below and to the right of a word, in text units.</summary>
    private const float Margin = 15;

    /// <summary>The extra tap area to the left of the second line of a phrase, in text units.</summary>
    private const float LeftPadding = 5;

    private const string BoldStart = "<b>";

    private readonly Scope _scope;
    private readonly TargetWordImage _masterImage;
    private readonly List<TargetWordInfo> _infos = [];
    private readonly List<(int Word, TargetWordInfo Info)> _occurrences = [];
    private FormattedTextLayout? _layout;
    private Transient? _reveal;

    /// <param name="scope">A scope that has not loaded yet, because it must also load the template of the pictures.</param>
    public FormattedTextDisplay(Scope scope)
    {
        _scope = scope;
        _masterImage = new TargetWordImage(scope);
        RichText.Rebuilt += PositionImages;
        scope.Deleted += _ => RichText.Rebuilt -= PositionImages;
    }

    public void Initialise(FormattedTextLayout layout) => _layout = layout;

    /// <summary>Loads the pictures and sounds of a new line. The pictures appear with <see cref="OnDialogueEnded"/>.</summary>
    public IEnumerator SetupDialogue(FormattedTextInput input)
    {
        CleanUpDialogue();
        var words = WordsOf(input.RawText);
        var infos = input.TargetWordData.ConvertAll(static data => new TargetWordInfo(data));
        _infos.AddRange(infos);
        foreach (var info in infos)
        {
            yield return info.Initialise(_scope, words, _masterImage, _layout!);
            if (!_infos.Contains(info))
                yield break;
        }

        for (var i = 0; i < words.Count; i++)
        {
            if (infos.Where(info => info.StandsAt(words, i)).MinBy(static info => info.Parts.Length) is { } shortest)
                _occurrences.Add((i, shortest));
        }

        _reveal = _scope.NewCoroutine(() => RevealImages(input.GlyFormattedText, input.RawText));
    }

    public void CleanUpDialogue()
    {
        _reveal?.Delete();
        _occurrences.Clear();
        foreach (var info in _infos)
            info.Destroy();
        _infos.Clear();
    }

    /// <summary>Shows all pictures.</summary>
    public void OnDialogueEnded()
    {
        foreach (var info in _infos)
            info.TargetImage?.Show(true);
    }

    /// <summary>Returns whether a target word is under the pointer, and plays its recording. Words with hidden pictures are ignored.</summary>
    public bool CheckForCollisions(bool useCanvasCamera)
    {
        var pointer = VelmontInput.mousePosition;
        var hit = _infos.Find(info => info.TargetImage is not { IsShowing: false }
            && info.BoundingBoxes.Exists(box => pointer.Intersects(box.ToScreenRect(useCanvasCamera))));
        hit?.TargetSpeech?.Play();
        if (hit?.TargetImage is { } image && hit.TargetSpeech != null)
        {
            // Makes the picture pop up again.
            image.Show(false);
            image.Show(true);
        }

        return hit != null;
    }

    /// <summary>Not used at present.</summary>
    public bool GetBoundingBoxForWord(string word, out WorldRect box)
    {
        var boxes = _infos.Find(info => info.Data.Word == word)?.BoundingBoxes;
        box = boxes is { Count: > 0 } ? boxes[0] : default;
        return boxes is { Count: > 0 };
    }

    /// <summary>Returns the bounds of a run of characters, relative to the text.</summary>
    internal static Rect GetBounds(RichText text, int first, int last)
    {
        var characters = text.Characters;
        last = Math.Min(last, characters.Count - 1);
        var top = float.MinValue;
        var bottom = float.MaxValue;
        for (var i = first; i <= last; i++)
        {
            top = Math.Max(top, characters[i].Ascender);
            bottom = Math.Min(bottom, characters[i].Descender);
        }

        return Rect.FromCorners(new Vector2(characters[first].BottomLeft.X, bottom), new Vector2(characters[last].BottomRight.X, top));
    }

    /// <summary>Removes the trailing run of a word's last character if that is a punctuation mark: "up?!!" becomes "up?".</summary>
    internal static string TrimLastMark(string word) => word.Length > 0 && TargetPhrase.Punctuation.Contains(word[^1]) ? word.TrimEnd(word[^1]) : word;

    /// <summary>Splits a plain sentence by the same rule as <see cref="RichText.Words"/>, so that the words have the same indices.</summary>
    private static List<string> WordsOf(string sentence) =>
        [.. sentence.Split(' ').Select(TrimLastMark).Where(static word => word.Length > 0)];

    private static int LineOf(RichText text, TextWord word)
    {
        var line = text.Lines.Count - 1;
        while (line > 0 && text.Lines[line].First > word.First)
            line--;
        return line;
    }

    private static WorldRect CreateBox(RichText text, int first, int last, float leftPadding = 0)
    {
        var rect = GetBounds(text, first, last);
        var left = rect.X - leftPadding;
        var right = rect.Right + Margin;
        var top = rect.Top + Margin;
        var bottom = rect.Y - Margin;
        return new WorldRect(At(left, top), At(right, top), At(left, bottom), At(right, bottom));

        Vector3 At(float x, float y) => text.Transform.PointToWorld(new Vector3(x, y, 0));
    }

    /// <summary>Updates the boxes of a phrase: one, or one each for its first and last word if these are on different lines.</summary>
    private static void UpdateBoxes(RichText text, TextWord start, TextWord end, List<WorldRect> boxes)
    {
        boxes.Clear();
        // The boxes include the character beside a word, such as its punctuation mark.
        if (LineOf(text, start) == LineOf(text, end))
        {
            boxes.Add(CreateBox(text, start.First, end.Last + 1));
            return;
        }

        boxes.Add(CreateBox(text, start.First, start.Last));
        boxes.Add(CreateBox(text, Math.Max(end.First - 1, text.Lines[LineOf(text, end)].First), end.Last + 1, LeftPadding));
    }

    /// <summary>Shows the pictures of bold words as the typing reaches them. Has no effect at present, because no line marks words as bold.</summary>
    private IEnumerator RevealImages(string text, string rawText)
    {
        var pending = FindBoldWordImages(text, rawText);
        yield return null;
        while (pending.TryPeek(out var next) && _layout!.TextField.VisibleCharacters != int.MaxValue)
        {
            if (_layout.TextField.VisibleCharacters >= next.RevealIndex)
                pending.Dequeue().Image.Show(true);
            yield return null;
        }
    }

    /// <summary>Returns the pictures of bold words, each with the number of typed characters at which it appears.</summary>
    private Queue<(int RevealIndex, TargetWordImage Image)> FindBoldWordImages(string text, string rawText)
    {
        var images = new Queue<(int, TargetWordImage)>();
        var rawStart = 0;
        var markerLengths = 0;
        foreach (var piece in text.Split(BoldStart).Skip(1))
        {
            var marked = piece.Split(TargetPhrase.EndTag) is [var bold, _, ..] ? bold : "";
            var word = TrimLastMark(marked);
            var position = rawText.IndexOf(word, rawStart, StringComparison.Ordinal);
            if (position < 0 || _infos.Find(info => info.Data.Word == word)?.TargetImage is not { } image)
                continue;
            var end = position + word.Length;
            images.Enqueue((end + markerLengths + (word != marked ? 1 : 0), image));
            rawStart = Math.Min(end + 1, rawText.Length);
            markerLengths += TargetPhrase.WordSeparator.Length + TargetPhrase.ImageMarker.Length;
        }

        return images;
    }

    private void PositionImages()
    {
        var text = _layout?.TextField;
        if (!text.Exists())
            return;
        var markers = 0;
        foreach (var (word, info) in _occurrences)
        {
            var start = word + markers;
            if (info.TargetImage != null)
                markers++;
            var end = word + markers + info.Parts.Length - 1;
            if (end >= text.Words.Count)
                return;
            UpdateBoxes(text, text.Words[start], text.Words[end], info.BoundingBoxes);
            info.TargetImage?.PositionImage(text.Transform, text, text.Words[end]);
        }
    }
}
