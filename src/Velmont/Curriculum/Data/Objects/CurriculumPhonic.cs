using Client.CurriculumObjects;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Objects;

/// <summary>A grapheme paired with the phoneme that it spells in certain words.</summary>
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
