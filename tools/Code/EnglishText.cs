using System;

namespace WrenfoldTools.Code;

/// <summary>A word, sentence or question in British and in American English. Most are the same in both.</summary>
public sealed record EnglishText(string British, string American)
{
    private const string Separator = " / ";

    /// <summary>Reads "What colour is it? / What color is it?", or one text for both.</summary>
    public static EnglishText Read(string text) => text.Split(Separator, 2) is [var british, var american] ? new(british, american) : new(text, text);

    /// <summary>Replaces the gap "_" by a word's British and American form.</summary>
    public EnglishText With(string british, string american) => new(Fill(British, british), Fill(American, american));

    private static string Fill(string text, string word) => text.Replace("_", word, StringComparison.Ordinal);
}
