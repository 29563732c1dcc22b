using System.Collections.Generic;
using System.Linq;
using Client.CurriculumObjects;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Classroom.Curriculum;

/// <summary>The questions and sentences of a language check. Loaded with the curriculum, but not read: the activity reads the document itself.</summary>
public sealed class CurriculumLanguageCheck : CurriculumObject
{
    public List<CurriculumStructure?> Structures { get; set; } = [];

    public List<CurriculumQuestion?> Questions { get; set; } = [];

    /// <summary>The document's ID as text.</summary>
    public string? Id { get; set; }

    public void Initialize(LanguageCheckActivityDataDocument document)
    {
        Id = document.ID.ToString();
        Name = document.Name;
        Questions = [.. document.QuestionAnswers.Select(static link => link?.GetObject<CurriculumQuestion>())];
        Structures = [.. document.Structures.Select(static link => link?.GetObject<CurriculumStructure>())];
    }
}
