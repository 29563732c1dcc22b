using System;
using System.Collections.Generic;
using System.Text;
using Client.UIs.FormattedText;

namespace Client.Dialogue;

/// <summary>A word or phrase that a sentence teaches, and the markup for such phrases.</summary>
public sealed class TargetPhrase : IEquatable<TargetPhrase>
{
    /// <summary>A placeholder for a picture in a text.</summary>
    public const string ImageMarker = "[X]";

    public const string WordSeparator = " ";

    public const string EndTag = "</b>";

    internal static readonly char[] Punctuation = ['-', ',', '.', '?', '!'];

    private const string UnseenImageMarker = $" <#00000000>  {ImageMarker}</color>  ";

    public TargetPhrase(string phrase) => SetPhrase(phrase);

    public string Phrase { get; private set; } = "";

    public List<string> Words { get; private set; } = [];

    public static bool IsFirstWord(List<string> words, string word) => words.Count > 0 && words[0] == word;

    /// <summary>Marks the target phrases in a line of a dialogue, and inserts placeholders for their pictures.</summary>
    public static string FormatSentence(string? sentence, List<FormattedWordData> wordData) =>
        formatSentence(sentence, wordData, EndTag, formatImage: true);

    /// <summary>Inserts the end tag after each target phrase and its punctuation, followed by the placeholder for its picture.</summary>
    /// <remarks><see cref="FormatSentence"/> calls it with the usual end tag.</remarks>
    /// <param name="formatImage">
    /// Whether phrases of one word get a placeholder, which is transparent and has room around it. Longer phrases always get a visible one.
    /// </param>
    public static string formatSentence(string? sentence, List<FormattedWordData> wordData, string formatEndTag, bool formatImage)
    {
        var phrases = wordData.ConvertAll(static data => new TargetPhrase(data.Word));
        var text = new StringBuilder();
        // The words so far of a phrase that has begun but is not complete.
        string? open = null;
        foreach (var token in (sentence ?? "").Split(WordSeparator))
        {
            var word = token.TrimEnd(Punctuation);
            var collected = open == null ? word : open + WordSeparator + word;
            text.Append(token);
            if (wordData.Find(data => data.Word == collected) is { } target)
            {
                text.Append(formatEndTag);
                if (target.Picture != null && open != null)
                    text.Append(WordSeparator + ImageMarker);
                else if (target.Picture != null && formatImage)
                    text.Append(UnseenImageMarker);
                open = null;
            }
            else if (open != null || phrases.Exists(phrase => phrase.IsFirstWord(word)))
            {
                open = collected;
            }

            text.Append(WordSeparator);
        }

        return text.ToString(0, text.Length - WordSeparator.Length);
    }

    public void SetPhrase(string phrase)
    {
        Phrase = phrase;
        Words = [.. phrase.Split(WordSeparator)];
    }

    public bool IsFirstWord(string word) => IsFirstWord(Words, word);

    public bool Equals(TargetPhrase? other) => Phrase == other?.Phrase;

    public override bool Equals(object? obj) => Equals(obj as TargetPhrase);

    public override int GetHashCode() => Phrase.GetHashCode();
}
