using System;
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data.Documents;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>What the lessons of a week are about: some words that belong together, or some letters with words in which they are heard.</summary>
/// <param name="Key">What it is called in ids; it never changes.</param>
/// <param name="Sheet">The file of the unit; empty for letters.</param>
/// <param name="Questions">What the language check asks about the words.</param>
/// <param name="Statements">What is said about them without a question.</param>
internal sealed record Unit(
    string Key, SheetEntry Sheet, IReadOnlyList<TaughtWord> Words, IReadOnlyList<DocumentLink<QuestionDocument>> Questions,
    IReadOnlyList<DocumentLink<StructureDocument>> Statements)
{
    /// <summary>The line of a revision that names the units from which it takes its words.</summary>
    public const string RevisesLine = "revises";

    /// <summary>A revision repeats the core words of each unit, and at least so many.</summary>
    private const int LeastRevisedWords = 4;

    /// <summary>What children ask each other; a revision has a question of each unit.</summary>
    public IReadOnlyList<TaughtQuestion> Asked { get; init; } = QuestionOf(Sheet);

    /// <summary>The units that a revision repeats; empty for all others.</summary>
    public IReadOnlyList<Unit> Revised { get; init; } = [];

    /// <summary>The letters of a week of phonics: one by one, or together where they write one sound.</summary>
    public string[] Letters { get; init; } = [];

    /// <summary>Letters of an earlier week that sound different, to compare them with those of this week.</summary>
    public string[] Before { get; init; } = [];

    /// <summary>The words that children build from sounds in that week.</summary>
    public IReadOnlyList<TaughtWord> Built { get; init; } = [];

    /// <summary>The parts of words that children can read by then.</summary>
    public IReadOnlySet<string> KnownParts { get; init; } = new HashSet<string>();

    /// <summary>Makes a revision of some units.</summary>
    public static Unit Revision(string key, SheetEntry sheet, IReadOnlyList<Unit> revised) =>
        new(key, sheet, [.. revised.SelectMany(WordsToRevise)], [], []) { Revised = revised };

    /// <summary>The units that a line lists by their files. A wrong name is reported.</summary>
    public static IReadOnlyList<Unit> Find(ContentContext context, IReadOnlyList<Unit> units, SheetEntry line)
    {
        var found = new List<Unit>();
        foreach (var key in line.Text.Split(',', StringSplitOptions.TrimEntries))
        {
            if (units.FirstOrDefault(unit => unit.Key == key) is { } unit)
                found.Add(unit);
            else
                context.Problem(line.File, line.Line, line.Name, $"there is no unit \"{key}\"");
        }

        return found;
    }

    /// <summary>What one of several lessons is about. The lessons of a revision share out its words, with their questions, songs and books.</summary>
    public Unit PartFor(int lesson, int lessons)
    {
        if (Revised.Count == 0)
            return this;
        var start = Words.Count * lesson / lessons;
        var words = Words.Take(Words.Count * (lesson + 1) / lessons).Skip(start).ToArray();
        var revised = Revised.Where(unit => unit.Words.Intersect(words).Any()).ToArray();
        // A unit at the border of two lessons has its song and book in the one that has more of its words.
        var lines = revised.OrderByDescending(unit => unit.Words.Intersect(words).Count()).SelectMany(static unit => unit.Sheet.Inside);
        return this with
        {
            Key = $"{Key}/{lesson + 1}",
            Sheet = Sheet with { Inside = [.. Sheet.Inside, .. lines.Where(static line => line.Name != LessonBuilder.Instead)] },
            Words = words,
            Questions = [.. revised.SelectMany(static unit => unit.Questions)],
            Asked = [.. revised.SelectMany(static unit => unit.Asked)],
            Revised = revised,
        };
    }

    private static IEnumerable<TaughtWord> WordsToRevise(Unit unit)
    {
        var core = unit.Words.Where(static word => word.Row.IsCore).ToArray();
        return core.Concat(unit.Words.Except(core).Take(LeastRevisedWords - core.Length));
    }

    private static TaughtQuestion[] QuestionOf(SheetEntry sheet) =>
        sheet.Find("question") is { } asked ? [new TaughtQuestion(EnglishText.Read(asked.Text), EnglishText.Read(sheet.Require("answer").Text))] : [];
}
