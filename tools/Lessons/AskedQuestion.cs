using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Code;

namespace WrenfoldTools.Lessons;

/// <summary>The question that children ask each other in a unit, or several side by side, with examples of up to three answers to each.</summary>
internal sealed record AskedQuestion(EnglishText Question, EnglishText Answers)
{
    /// <summary>Stands between several questions or answers.</summary>
    public const string Separator = " / ";

    /// <summary>The maximum number of answers to each question, which keeps instructions short.</summary>
    private const int MaxExamples = 3;

    /// <summary>Fills the gap in a question and in up to three answers, each with the first word of the answer.</summary>
    public static AskedQuestion From(UnitQuestion question, IReadOnlyDictionary<string, TaughtWord> words)
    {
        var examples = question.Answers.Where(static answer => answer.Words.Count > 0).DistinctBy(static answer => answer.Text.British)
            .Take(MaxExamples).ToArray();
        return new AskedQuestion(
            examples is [var first, ..] ? With(question.Text, first.Words[0]) : question.Text,
            Join(examples.Select(answer => With(answer.Text, answer.Words[0]))));

        EnglishText With(EnglishText text, string word) => text.With(word, words.GetValueOrDefault(word)?.Row.American ?? word);
    }

    /// <summary>Puts the questions of a unit side by side, and their answers, so that they fit into one instruction.</summary>
    public static AskedQuestion Combine(IReadOnlyCollection<AskedQuestion> asked) =>
        new(Join(asked.Select(static question => question.Question)), Join(asked.Select(static question => question.Answers)));

    private static EnglishText Join(IEnumerable<EnglishText> texts)
    {
        var all = texts.Distinct().ToArray();
        return new EnglishText(
            string.Join(Separator, all.Select(static text => text.British)), string.Join(Separator, all.Select(static text => text.American)));
    }
}
