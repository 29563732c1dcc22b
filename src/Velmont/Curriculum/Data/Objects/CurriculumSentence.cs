using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Translatables;

namespace Velmont.Curriculum.Data.Objects;

/// <summary>A sentence in each variant of English that is taught. Not used at present: activities read the document itself.</summary>
public sealed class CurriculumSentence : CurriculumObject
{
    public TeachingTranslatable<string>? SentenceText { get; set; }

    public void Initialize(SentenceDocument document) => SentenceText = document.SentenceText;
}
