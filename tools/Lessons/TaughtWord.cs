using System.Collections.Generic;
using Velmont.Curriculum.Data.Documents;
using WrenfoldTools.Code;

namespace WrenfoldTools.Lessons;

/// <summary>A word of the curriculum, with its document and its phonics.</summary>
/// <param name="Parts">
/// All letters with their sounds, in the format of <see cref="SpelledSound.Key"/>: the British ones in order, then those that differ in American
/// English.
/// </param>
/// <param name="Phonics">The documents of those parts that are the same in British and American English.</param>
internal sealed record TaughtWord(
    WordRow Row, DocumentLink<CurriculumWordDocument> Link, IReadOnlyList<string> Parts, IReadOnlyDictionary<string, DocumentLink<PhonicDocument>> Phonics)
{
    public string Text => Row.Word;

    public EnglishText Forms => new(Row.Word, Row.American);
}
