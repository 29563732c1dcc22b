using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.CurriculumObjects;

/// <summary>One sound of the language; the asset map has it under the phoneme's id.</summary>
public sealed class CurriculumPhoneme : CurriculumObject
{
    /// <summary>There is nothing but the id and the name.</summary>
    public void Initialize(PhonemeDocument document)
    {
    }
}
