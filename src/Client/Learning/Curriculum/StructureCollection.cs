using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data.Documents;

namespace Client.CurriculumObjects;

/// <summary>Finds the sentence patterns that accept a word.</summary>
public static class StructureCollection
{
    /// <summary>Finds the patterns that have a single slot and accept the word in it.</summary>
    public static List<CurriculumStructure> FindByInputWord(IEnumerable<CurriculumStructure> structures, DocumentID id) =>
        FindByInputWords(structures, [id]);

    /// <summary>Finds the patterns that have as many slots as there are words, and accept at least one of the words.</summary>
    public static List<CurriculumStructure> FindByInputWords(IEnumerable<CurriculumStructure> structures, List<DocumentID> ids) =>
    [
        .. structures.Where(structure => structure.InputWords.Count == ids.Count
            && structure.InputWords.Values.Any(slot => slot.Exists(word => word != null && ids.Contains(word.ID)))),
    ];

    /// <summary>Finds the patterns that have a single slot, accept the word in it and do not form any of the questions.</summary>
    public static List<CurriculumStructure> FindNoneQuestionByInputWord(
        IEnumerable<CurriculumStructure> structures, DocumentID id, IEnumerable<CurriculumQuestion> questions)
    {
        var questionPatterns = questions.Select(static question => question.QuestionStructure?.ID).ToHashSet();
        return FindByInputWord(structures.Where(structure => !questionPatterns.Contains(structure.ID)), id);
    }
}
