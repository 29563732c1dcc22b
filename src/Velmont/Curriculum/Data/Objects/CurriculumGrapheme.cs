using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.CurriculumObjects;

/// <summary>The letters that stand for one sound.</summary>
public sealed class CurriculumGrapheme : CurriculumObject
{
    public string? Symbol { get; set; }

    public void Initialize(GraphemeDocument document) => Symbol = document.Symbol;
}
