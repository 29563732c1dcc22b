using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;

namespace WrenfoldTools.Code;

/// <summary>A question that a unit teaches, with its answers. If the question has "_" for the word, its answer has none.</summary>
public sealed partial record UnitQuestion(EnglishText Text, IReadOnlyList<UnitAnswer> Answers)
{
    public const string Folder = "curriculum/units";

    /// <summary>The question that the narrator asks before new words whose sentences answer different questions.</summary>
    public const string Prompt = "Can you say this?";

    private const string Gap = "_";

    public bool HasGap => Text.British.Contains(Gap, StringComparison.Ordinal);

    /// <summary>Reads the questions of a unit's file. An answer belongs to the question above it.</summary>
    /// <remarks>An answer is for the words that stand behind it or, if there are none, for all words of the unit that no other answer names.</remarks>
    public static IReadOnlyList<UnitQuestion> ReadAll(IEnumerable<string> lines)
    {
        var entries = lines.Select(static line => Cells().Split(line.Trim())).Where(static cells => cells.Length > 1).ToList();
        var unitWords = entries.Where(static cells => cells[0] == "words").SelectMany(static cells => ListOf(cells[1])).ToArray();
        var answers = entries.Where(static cells => cells[0] == "answer").ToArray();
        var otherWords = unitWords.Except(answers.SelectMany(WordsOf)).ToArray();
        var questions = new List<(EnglishText Text, List<UnitAnswer> Answers)>();
        foreach (var cells in entries)
        {
            if (cells[0] == "question")
                questions.Add((EnglishText.Read(cells[1]), []));
            else if (cells[0] == "answer" && questions.Count > 0)
                questions[^1].Answers.Add(new UnitAnswer(EnglishText.Read(cells[1]), WordsOf(cells) is { Length: > 0 } named ? named : otherWords));
        }

        return [.. questions.Select(static question => new UnitQuestion(question.Text, question.Answers))];
    }

    /// <summary>All sentences that children say when they ask and answer with the words of the unit.</summary>
    /// <param name="american">Returns the American form of a word.</param>
    public IEnumerable<EnglishText> Sentences(Func<string, string> american) =>
        from answer in Answers
        from word in answer.Words
        select (HasGap ? Text : answer.Text).With(word, american(word));

    private static string[] WordsOf(string[] answer) => answer.Length > 2 ? ListOf(answer[2]) : [];

    private static string[] ListOf(string text) => text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    [GeneratedRegex(@"\s{2,}|\t")]
    private static partial Regex Cells();
}
