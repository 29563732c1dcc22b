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
    public char[] Letters { get; init; } = [];
}
