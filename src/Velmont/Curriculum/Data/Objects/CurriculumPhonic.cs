using Client.CurriculumObjects;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Objects;

/// <summary>Letters with the sound that they have in some words.</summary>
public sealed class CurriculumPhonic : CurriculumObject
{
    public CurriculumGrapheme? Grapheme { get; set; }

    public CurriculumPhoneme? Phoneme { get; set; }

    public void Initialize(PhonicDocument document)
    {
        Grapheme = document.GraphemeDocument?.GetObject<CurriculumGrapheme>();
        Phoneme = document.PhonemeDocument?.GetObject<CurriculumPhoneme>();
    }
}
