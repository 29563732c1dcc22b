using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data.Documents;

namespace Client.CurriculumObjects;

/// <summary>Finds the sentence patterns that accept a word.</summary>
public static class StructureCollection
{
    /// <summary>Finds matching sentences that have a single slot.</summary>
    public static List<CurriculumStructure> FindByInputWord(IEnumerable<CurriculumStructure> structures, DocumentID id) =>
        FindByInputWords(structures, [id]);

    /// <summary>Finds sentences that have as many slots as there are words, and accept at least one of the words.</summary>
    public static List<CurriculumStructure> FindByInputWords(IEnumerable<CurriculumStructure> structures, List<DocumentID> ids) =>
    [
        .. structures.Where(structure => structure.InputWords.Count == ids.Count
            && structure.InputWords.Values.Any(slot => slot.Exists(word => word != null && ids.Contains(word.ID)))),
    ];

    /// <summary>Finds matching sentences that are not questions.</summary>
    public static List<CurriculumStructure> FindNoneQuestionByInputWord(
        IEnumerable<CurriculumStructure> structures, DocumentID id, IEnumerable<CurriculumQuestion> questions)
    {
        var asking = questions.Select(static question => question.QuestionStructure?.ID).ToHashSet();
        return FindByInputWord(structures.Where(structure => !asking.Contains(structure.ID)), id);
    }
}
