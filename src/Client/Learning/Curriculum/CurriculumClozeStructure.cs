using System.Collections.Generic;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.CurriculumObjects;

/// <summary>A sentence with gaps, and wrong words to choose from.</summary>
public sealed class CurriculumClozeStructure : CurriculumObject
{
    public CurriculumStructure? Structure { get; set; }

    public List<string> DistractionWords { get; set; } = [];

    /// <summary>The indices in <see cref="CurriculumStructure.Words"/> of the words that can become gaps.</summary>
    public List<int> ClozeIndices { get; set; } = [];

    public void Initialize(ClozeStructureDocument document)
    {
        DistractionWords = [.. document.DistractionWords!];
        ClozeIndices = [.. document.ClozeIndices!];
        Structure = document.Structure!.GetObject<CurriculumStructure>();
    }
}
