using System.Collections.Generic;
using Velmont.Curriculum.Data.Documents;

namespace WrenfoldTools.Lessons;

/// <summary>What the lessons of a week are about: some words that belong together, or some letters with words in which they are heard.</summary>
/// <param name="Key">What it is called in ids; it never changes.</param>
/// <param name="Sheet">The file of the unit; empty for letters.</param>
/// <param name="Questions">What is asked about the words.</param>
/// <param name="Statements">What is said about them without a question.</param>
internal sealed record Unit(
    string Key, SheetEntry Sheet, IReadOnlyList<TaughtWord> Words, IReadOnlyList<DocumentLink<QuestionDocument>> Questions,
    IReadOnlyList<DocumentLink<StructureDocument>> Statements)
{
    /// <summary>The letters of a week of phonics: one by one, or together where they write one sound.</summary>
    public string[] Letters { get; init; } = [];

    /// <summary>Letters of an earlier week that sound different, to compare them with those of this week.</summary>
    public string[] Before { get; init; } = [];

    /// <summary>The words that children build from sounds in that week.</summary>
    public IReadOnlyList<TaughtWord> Built { get; init; } = [];

    /// <summary>The parts of words that children can read by then.</summary>
    public IReadOnlySet<string> KnownParts { get; init; } = new HashSet<string>();
}
