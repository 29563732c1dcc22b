using System;
using System.Linq;
using Velmont.Curriculum.Data;
using WrenfoldTools.Code;

namespace WrenfoldTools.Lessons;

/// <summary>One word of the curriculum.</summary>
/// <param name="Level">The short name of its level; "" for a word that only lessons use.</param>
/// <param name="American">What it is called in America; mostly the same.</param>
/// <param name="Question">What the sentence answers.</param>
/// <param name="Sentence">The sentence that presents it, with "_" in its place.</param>
internal sealed record WordRow(
    string Level, bool IsCore, string Word, string American, PartOfSpeech Kind, EnglishText Question, EnglishText Sentence, int Line)
{
    private const int Columns = 7;

    /// <summary>The sentence with the word in its gap.</summary>
    public EnglishText Presented => Sentence.With(Word, American);

    public string In(string culture) => culture == Cultures.American ? American : Word;

    /// <summary>Reads a line of the table; null if it is malformed.</summary>
    public static WordRow? Read(string text, int line)
    {
        if (text.TrimEnd('\r').Split('\t') is not { Length: Columns } cells || !Enum.TryParse(cells[4], out PartOfSpeech kind))
            return null;
        var american = cells[3].Length == 0 ? cells[2] : cells[3];
        var row = new WordRow(cells[0], cells[1] == "*", cells[2], american, kind, EnglishText.Read(cells[5]), EnglishText.Read(cells[6]), line);
        // Games find the gap at the same place in both kinds of English.
        var gap = GapOf(row.Sentence.British);
        return gap >= 0 && gap == GapOf(row.Sentence.American) ? row : null;
    }

    /// <summary>What the narrator says of it: the word, and the sentence that presents it.</summary>
    public string[] Spoken() => [Word, Presented.British, Presented.American];

    /// <summary>The place of the only gap among the words of a whole sentence; -1 if there is none.</summary>
    private static int GapOf(string sentence)
    {
        var words = sentence.TrimEnd('.', '?').Split(' ');
        return sentence[^1] is '.' or '?' && words.Count(static word => word == "_") == 1 ? Array.IndexOf(words, "_") : -1;
    }
}
