using System.Collections.Generic;
using Velmont.Curriculum.Data.Documents;

namespace WrenfoldTools.Lessons;

/// <summary>A word with its document and the letters that it has in all kinds of English.</summary>
internal sealed record TaughtWord(WordRow Row, DocumentLink<CurriculumWordDocument> Link, IReadOnlyDictionary<string, DocumentLink<PhonicDocument>> Phonics)
{
    public string Text => Row.Word;
}
