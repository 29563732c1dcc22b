using System.Collections.Generic;
using Velmont.Curriculum.Data.Documents;
using WrenfoldTools.Code;

namespace WrenfoldTools.Lessons;

/// <summary>A word with its document and the letters that it has in all kinds of English.</summary>
/// <param name="Parts">All its letters with their sounds: the British ones in their order, then what Americans say differently.</param>
/// <param name="Phonics">The documents of the parts that are the same in both kinds of English.</param>
internal sealed record TaughtWord(
    WordRow Row, DocumentLink<CurriculumWordDocument> Link, IReadOnlyList<string> Parts, IReadOnlyDictionary<string, DocumentLink<PhonicDocument>> Phonics)
{
    public string Text => Row.Word;

    public EnglishText Forms => new(Row.Word, Row.American);
}
