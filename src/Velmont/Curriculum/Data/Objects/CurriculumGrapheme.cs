using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.CurriculumObjects;

/// <summary>One or more letters that spell a phoneme.</summary>
public sealed class CurriculumGrapheme : CurriculumObject
{
    public string? Symbol { get; set; }

    public void Initialize(GraphemeDocument document) => Symbol = document.Symbol;
}
