/*
 * Resolves the links of a question document to sentence patterns, one for the question itself and
 * a list for its answers.
 */
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.CurriculumObjects;

/// <summary>A question with the sentences that answer it.</summary>
public sealed class CurriculumQuestion : CurriculumObject
{
    public CurriculumStructure? QuestionStructure { get; set; }

    public List<CurriculumStructure?> AnswerStructures { get; set; } = [];

    /// <summary>
    /// A null answer link stays in the list as null, so the answers keep the document's count and
    /// order. The document's answer list itself must not be null.
    /// </summary>
    public void Initialize(QuestionDocument document)
    {
        QuestionStructure = document.QuestionStructure!.GetObject<CurriculumStructure>();
        AnswerStructures = [.. document.AnswerStructures!.Select(static link => link?.GetObject<CurriculumStructure>())];
    }
}
