using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Code;

/// <summary>A question that a unit teaches, with its answers. If the question has "_" for the word, it has a single answer, without "_".</summary>
public sealed record UnitQuestion(EnglishText Text, IReadOnlyList<UnitAnswer> Answers)
{
    public const string Folder = "curriculum/units";

    /// <summary>The question that the narrator asks before new words whose sentences answer different questions.</summary>
    public const string Prompt = "Can you say this?";

    private const string Gap = "_";

    public bool HasGap => Text.British.Contains(Gap, StringComparison.Ordinal);

    /// <summary>Reads the questions of a unit. An answer belongs to the question above it.</summary>
    /// <remarks>An answer is for the words that stand behind it or, if there are none, for all words of the unit that no other answer names.</remarks>
    public static IReadOnlyList<UnitQuestion> ReadAll(SheetEntry unit)
    {
        var otherWords = unit.List("words").Except(unit.Entries("answer").SelectMany(WordsOf)).ToArray();
        var questions = new List<(SheetEntry Line, List<UnitAnswer> Answers)>();
        foreach (var line in unit.Inside)
        {
            if (line.Name == "question")
            {
                questions.Add((line, []));
            }
            else if (line.Name == "answer")
            {
                if (questions.Count == 0)
                    throw line.Fault("it must stand below its question");
                var words = WordsOf(line) is { Length: > 0 } named ? named : otherWords;
                questions[^1].Answers.Add(new UnitAnswer(EnglishText.Read(line.Pair().Name), words, line));
            }
        }

        return [.. questions.Select(static question => Create(question.Line, question.Answers))];
    }

    /// <summary>The sentences with the words of the unit: the question if it has the gap, or else its answers.</summary>
    /// <param name="american">Returns the American form of a word.</param>
    public IEnumerable<EnglishText> Sentences(Func<string, string> american) =>
        from answer in Answers
        from word in answer.Words
        select (HasGap ? Text : answer.Text).With(word, american(word));

    private static UnitQuestion Create(SheetEntry line, IReadOnlyList<UnitAnswer> answers)
    {
        var question = new UnitQuestion(EnglishText.Read(line.Text), answers);
        if (answers.Count == 0)
            throw line.Fault("a question needs an answer");
        // The language check would take a second answer for the "no" of a yes-or-no question.
        if (question.HasGap && answers.Count > 1)
            throw line.Fault("a question with \"_\" has only one answer");
        return question;
    }

    private static string[] WordsOf(SheetEntry answer) => SheetEntry.ListOf(answer.Pair().Text);
}
