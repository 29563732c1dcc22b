using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;
using Velmont.Curriculum.Data.Translatables;

namespace Client.Classroom.Curriculum;

/// <summary>A nursery rhyme that the curriculum uses, with its title and icon.</summary>
public sealed class CurriculumNurseryRhyme : CurriculumObject
{
    public string? NurseryRhymeId { get; set; }

    /// <summary>The document's ID as text. Not used at present.</summary>
    public string? Id { get; set; }

    public Translatable<string>? DisplayName { get; set; }

    public CurriculumIcon? IconOverride { get; set; }

    public void Initialize(NurseryRhymeDataSourceDocument document)
    {
        NurseryRhymeId = document.NurseryRhymeID;
        DisplayName = document.DisplayName;
        Name = document.Name;
        Id = document.ID.ToString();
        IconOverride = CurriculumIcon.From(document.IconOverride);
    }
}
