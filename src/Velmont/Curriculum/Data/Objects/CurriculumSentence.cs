using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Translatables;

namespace Velmont.Curriculum.Data.Objects;

public sealed class CurriculumSentence : CurriculumObject
{
    public TeachingTranslatable<string>? SentenceText { get; set; }

    public void Initialize(SentenceDocument document) => SentenceText = document.SentenceText;
}
