using System;
using System.Linq;
using Velmont.Curriculum.Data;
using WrenfoldTools.Code;

namespace WrenfoldTools.Lessons;

/// <summary>A word of the curriculum, as described by a line of <see cref="WordCatalog.File"/>.</summary>
/// <param name="Level">The short name of its level; empty for a word that only lessons use.</param>
/// <param name="IsCore">Whether it belongs to the core curriculum.</param>
/// <param name="Word">The British form.</param>
/// <param name="American">The American form, which is usually the same.</param>
/// <param name="Question">The question that the sentence answers.</param>
/// <param name="Sentence">The sentence that presents the word, with "_" in its place.</param>
internal sealed record WordRow(
    string Level, bool IsCore, string Word, string American, PartOfSpeech Kind, EnglishText Question, EnglishText Sentence, int Line)
{
    /// <summary>The sentence with the word in place of the gap.</summary>
    public EnglishText Presented => Sentence.With(Word, American);

    /// <summary>The form of the word in a teaching culture.</summary>
    public string In(string culture) => culture == Cultures.American ? American : Word;

    /// <summary>Reads a line of the table; returns null if it is malformed.</summary>
    public static WordRow? Read(string[] cells, int line)
    {
        if (cells is not [var level, var core, var word, var american, var kindName, var question, var sentence]
            || !Enum.TryParse(kindName, out PartOfSpeech kind))
            return null;
        var row = new WordRow(
            level, core == "*", word, american.Length == 0 ? word : american, kind, EnglishText.Read(question), EnglishText.Read(sentence), line);
        // The games expect the gap at the same position in British and American English.
        var gap = GapOf(row.Sentence.British);
        return gap >= 0 && gap == GapOf(row.Sentence.American) ? row : null;
    }

    /// <summary>The index of the gap among the words of a sentence; -1 if there is not exactly one gap, or no "." or "?" at the end.</summary>
    private static int GapOf(string sentence)
    {
        var words = sentence.TrimEnd('.', '?').Split(' ');
        return sentence is [.., '.' or '?'] && words.Count(static word => word == "_") == 1 ? Array.IndexOf(words, "_") : -1;
    }
}
