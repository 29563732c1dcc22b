using System.Collections.Generic;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Classroom.Curriculum;

/// <summary>A list of words for phonics activities, each with the phonic to practise.</summary>
public sealed class CurriculumPhonicsWordList : CurriculumObject
{
    /// <summary>The document's ID as text.</summary>
    public string? Id { get; set; }

    public IEnumerable<WordWithPhonic> Words { get; set; } = [];

    public void Initialize(PhonicsWordListDataSourceDocument document)
    {
        Id = document.ID.ToString();
        Name = document.Name;
        Words = document.Words;
    }
}
