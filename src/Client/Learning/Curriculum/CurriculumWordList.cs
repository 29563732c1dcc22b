using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Classroom.Curriculum;

/// <summary>A list of words for an activity.</summary>
public sealed class CurriculumWordList : CurriculumObject
{
    public List<CurriculumWord?> Words { get; set; } = [];

    /// <summary>The document's ID as text. Not used at present.</summary>
    public string? Id { get; set; }

    public void Initialize(WordListDataSourceDocument document)
    {
        Words = [.. document.Words!.Select(static link => link?.GetObject<CurriculumWord>())];
        Name = document.Name;
        Id = document.ID.ToString();
    }
}
