using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Firework.Physicals;

/// <summary>Shows a sentence in the sky, broken into centred lines.</summary>
public sealed class WordBlock3DManager : Physical
{
    public const float Spacing = 0.5f;
    public const int NoCursor = -1;

    /// <summary>The distance between two lines, relative to the height of a word.</summary>
    private const float LineSpacing = 0.7f;

    private readonly List<WordBlock3D> _wordBlocks = [];
    private float _lineDistance;
    private float _containerWidth;

    public WordBlock3DManager(Scope scope) : base(scope) => _ = new WordBlock3D(scope);

    public override object PrefabKey => Assets.Activities.Firework.Physicals.SentenceContainer;

    /// <returns>For each word its line, and its left end relative to the middle of that line.</returns>
    public static List<(float Left, int Line)> BreakIntoLines(IEnumerable<(string Text, float Length)> words, float width)
    {
        var places = new List<(float Left, int Line)>();
        var lengths = new List<float>();
        foreach (var (text, length) in words)
        {
            var isPunctuation = FireworksSentenceInstance.SpecialChars.Contains(text);
            var left = lengths.Count == 0 ? 0 : lengths[^1] + (isPunctuation ? 0 : Spacing);
            if (lengths.Count == 0 || (left + length > width && !isPunctuation))
            {
                left = 0;
                lengths.Add(0);
            }

            lengths[^1] = left + length;
            places.Add((left, lengths.Count - 1));
        }

        return places.ConvertAll(place => (place.Left - lengths[place.Line] / 2, place.Line));
    }

    /// <param name="cursorAtIndex">The index of the word to mark as the next gap, or <see cref="NoCursor"/>.</param>
    public void SetSentence(string[] words, int cursorAtIndex, bool tween)
    {
        while (_wordBlocks.Count < words.Length)
            _wordBlocks.Add(NewBlock());
        while (_wordBlocks.Count > words.Length)
        {
            _wordBlocks[^1].Delete();
            _wordBlocks.RemoveAt(_wordBlocks.Count - 1);
        }

        foreach (var (index, block) in _wordBlocks.Index())
        {
            block.SetWord(words[index]);
            block.SetTargeted(index == cursorAtIndex);
        }

        UpdatePositions(cursorAtIndex, tween);
    }

    public void Clear() => SetSentence([], NoCursor, tween: false);

    /// <param name="nextClozeIndex">Not used.</param>
    public void FillSentence(string word, int index, int nextClozeIndex, string color)
    {
        _wordBlocks[index].SetWord($"<color={color}>{word}</color>");
        UpdatePositions(nextClozeIndex, tween: true);
    }

    public WordBlock3D WordBlockAt(int index) => _wordBlocks[index];

    /// <summary>Measures the distance between two lines on a sample word.</summary>
    public void FindWordHeight()
    {
        var sample = NewBlock();
        sample.SetWord("ABCDEFGHIJKLMNOPQRSTUVWXYZ");
        _lineDistance = sample.Height * LineSpacing;
        sample.Delete();
    }

    /// <summary>Breaks the blocks into lines and places them.</summary>
    /// <param name="cursorAtIndex">Not used.</param>
    public void UpdatePositions(int cursorAtIndex, bool tween)
    {
        var places = BreakIntoLines(_wordBlocks.Select(static block => (block.Text, block.Length)), _containerWidth);
        foreach (var (block, (left, line)) in _wordBlocks.Zip(places))
            block.MoveTo(new Vector3(left, _lineDistance * ((places[^1].Line + 1) / 2f - line), 0), tween);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _containerWidth = SceneObject.Get<UiRect>()!.Rect.Width;
        FindWordHeight();
    }

    private WordBlock3D NewBlock()
    {
        var block = Scope.CloneMaster<WordBlock3D>();
        block.SetParentAndReset(Transform);
        return block;
    }
}
