using System;
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data.Documents;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>The subject of a week's lessons: some related words, or some letters with words in which they are heard.</summary>
/// <param name="Key">The name from which ids are derived. It never changes.</param>
/// <param name="Sheet">The unit's file; empty for letters.</param>
/// <param name="Questions">The questions of the language check.</param>
/// <param name="Statements">The sentences of the language check that answer no question.</param>
internal sealed record Unit(
    string Key, SheetEntry Sheet, IReadOnlyList<TaughtWord> Words, IReadOnlyList<DocumentLink<QuestionDocument>> Questions,
    IReadOnlyList<DocumentLink<StructureDocument>> Statements)
{
    /// <summary>The name of the line that lists the units whose words a revision repeats.</summary>
    public const string RevisesLine = "revises";

    /// <summary>The number of words that a revision takes from a unit with fewer core words.</summary>
    private const int MinRevisedWords = 4;

    /// <summary>The maximum number of words that a revision takes from each unit, so that its games can play all of them.</summary>
    private const int MaxRevisedWords = 5;

    /// <summary>The questions that the unit teaches, with their answers.</summary>
    public IReadOnlyList<UnitQuestion> Taught { get; init; } = [];

    /// <summary>The words for which the unit has no answer of its own.</summary>
    public IEnumerable<TaughtWord> UnansweredWords =>
        Words.Where(word => !Taught.Any(question => question.Answers.Any(answer => answer.Words.Contains(word.Text))));

    /// <summary>The questions that children ask each other, with examples of their answers.</summary>
    /// <remarks>A lesson of a revision has the first one of each of its units.</remarks>
    public IReadOnlyList<AskedQuestion> Asked { get; init; } = [];

    /// <summary>The units that a revision repeats; empty for all others.</summary>
    public IReadOnlyList<Unit> Revised { get; init; } = [];

    /// <summary>The letters of a week of phonics. Letters that stand for a single sound are one item.</summary>
    public string[] Letters { get; init; } = [];

    /// <summary>Letters of an earlier week with a different sound, for comparison.</summary>
    public string[] EarlierLetters { get; init; } = [];

    /// <summary>The words that children build from sounds in a week of phonics.</summary>
    public IReadOnlyList<TaughtWord> BuiltWords { get; init; } = [];

    /// <summary>The parts of words that children can read in a week of phonics, in the format of <see cref="SpelledSound.Key"/>.</summary>
    public IReadOnlySet<string> KnownParts { get; init; } = new HashSet<string>();

    /// <summary>Creates a revision of some units.</summary>
    public static Unit Revision(string key, SheetEntry sheet, IReadOnlyList<Unit> revised) =>
        new(key, sheet, [.. revised.SelectMany(WordsToRevise)], [], []) { Revised = revised };

    /// <summary>Finds the units that a line lists by the names of their files. Reports unknown ones.</summary>
    public static IReadOnlyList<Unit> Find(ContentContext context, IReadOnlyList<Unit> units, SheetEntry line)
    {
        var found = new List<Unit>();
        foreach (var key in SheetEntry.ListOf(line.Text))
        {
            if (units.FirstOrDefault(unit => unit.Key == key) is { } unit)
                found.Add(unit);
            else
                context.Problem(line.File, line.Line, line.Name, $"there is no unit \"{key}\"");
        }

        return found;
    }

    /// <summary>The unit of one of a week's lessons. The lessons of a revision divide its words among them, with their questions, songs and books.</summary>
    public Unit PartFor(int lesson, int lessonCount)
    {
        if (Revised.Count == 0)
            return this;
        var start = Words.Count * lesson / lessonCount;
        var words = Words.Take(Words.Count * (lesson + 1) / lessonCount).Skip(start).ToArray();
        var revised = Revised.Where(unit => unit.Words.Intersect(words).Any()).ToArray();
        // The units with the most words in this lesson come first, since only the first song and book are used.
        var lines = revised.OrderByDescending(unit => unit.Words.Intersect(words).Count()).SelectMany(static unit => unit.Sheet.Inside);
        // A revision plays the usual games, even where a unit's own week replaces them.
        lines = lines.Where(static line => line.Name != LessonBuilder.Instead);
        return this with
        {
            Key = $"{Key}/{lesson + 1}",
            Sheet = Sheet with { Inside = [.. Sheet.Inside, .. lines] },
            Words = words,
            Questions = [.. revised.SelectMany(static unit => unit.Questions)],
            Asked = [.. revised.SelectMany(static unit => unit.Asked.Take(1))],
            Revised = revised,
        };
    }

    private static IEnumerable<TaughtWord> WordsToRevise(Unit unit)
    {
        var core = unit.Words.Where(static word => word.Row.IsCore).Take(MaxRevisedWords).ToArray();
        return core.Concat(unit.Words.Except(core).Take(MinRevisedWords - core.Length));
    }
}
