using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.CurriculumObjects;

/// <summary>A speech sound. The asset map lists its recording under the phoneme's id.</summary>
public sealed class CurriculumPhoneme : CurriculumObject
{
    /// <summary>Does nothing, because a phoneme has only an id and a name.</summary>
    public void Initialize(PhonemeDocument document)
    {
    }
}
