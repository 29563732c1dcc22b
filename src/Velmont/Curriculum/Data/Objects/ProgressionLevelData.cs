/*
 * Turns the two link lists of a progression level's document into lists of run-time words, both
 * through the same helper.
 */
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Objects;

/// <summary>The words of one progression level.</summary>
public sealed class ProgressionLevelData : CurriculumObject
{
    public List<CurriculumWord?> CoreCurriculumWords { get; set; } = [];

    public List<CurriculumWord?> AllCurriculumWords { get; set; } = [];

    public void Initialize(ProgressionLevelDataDocument document)
    {
        CoreCurriculumWords = Words(document.CoreCurriculumWords);
        AllCurriculumWords = Words(document.AllCurriculumWords);
    }

    /// <summary>
    /// A null list becomes an empty one. A null link stays as a null entry, so positions still
    /// match the document's.
    /// </summary>
    private static List<CurriculumWord?> Words(List<DocumentLink<CurriculumWordDocument>>? links) =>
        [.. (links ?? []).Select(static link => link?.GetObject<CurriculumWord>())];
}
