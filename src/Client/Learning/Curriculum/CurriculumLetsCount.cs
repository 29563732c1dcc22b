using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Classroom.Curriculum;

/// <summary>The words and the number of cards for a counting activity.</summary>
public sealed class CurriculumLetsCount : CurriculumObject
{
    /// <summary>The document's ID as text. Not used at present.</summary>
    public string? Id { get; set; }

    /// <summary>Not used at present: the activity takes the number of cards from the document.</summary>
    public int CardCount { get; set; }

    public List<CurriculumWord?> Words { get; set; } = [];

    public void Initialize(LetsCountDataSourceDocument document)
    {
        Id = document.ID.ToString();
        Name = document.Name;
        CardCount = document.CardCount;
        Words = [.. document.Words!.Select(static link => link?.GetObject<CurriculumWord>())];
    }
}
