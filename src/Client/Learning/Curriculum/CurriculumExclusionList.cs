/*
 * Holds the excluded words of a document, resolved from its links when Initialize runs.
 */
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Classroom.Curriculum;

/// <summary>A list of words that activities must not use.</summary>
public sealed class CurriculumExclusionList : CurriculumObject
{
    public List<CurriculumWord?> ExcludedWords { get; set; } = [];

    public void Initialize(ExclusionListDocument document)
    {
        // A link that is null or finds no word stays as a null element, so readers must allow for
        // nulls.
        ExcludedWords = [.. document.ExcludedWords!.Select(static link => link?.GetObject<CurriculumWord>())];
        Name = document.Name;
        ID = document.ID;
    }
}
