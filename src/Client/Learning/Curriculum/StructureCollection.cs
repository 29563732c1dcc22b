using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data.Documents;

namespace Client.CurriculumObjects;

/// <summary>Finds sentences that take a word.</summary>
public static class StructureCollection
{
    /// <summary>Only sentences with a single slot.</summary>
    public static List<CurriculumStructure> FindByInputWord(IEnumerable<CurriculumStructure> structures, DocumentID id) =>
        FindByInputWords(structures, [id]);

    /// <summary>Sentences with as many slots as there are words. It is enough that one of the words fits.</summary>
    public static List<CurriculumStructure> FindByInputWords(IEnumerable<CurriculumStructure> structures, List<DocumentID> ids) =>
    [
        .. structures.Where(structure => structure.InputWords.Count == ids.Count
            && structure.InputWords.Values.Any(slot => slot.Exists(word => word != null && ids.Contains(word.ID)))),
    ];

    /// <summary>Leaves out those that ask.</summary>
    public static List<CurriculumStructure> FindNoneQuestionByInputWord(
        IEnumerable<CurriculumStructure> structures, DocumentID id, IEnumerable<CurriculumQuestion> questions)
    {
        var asking = questions.Select(static question => question.QuestionStructure?.ID).ToHashSet();
        return FindByInputWord(structures.Where(structure => !asking.Contains(structure.ID)), id);
    }
}
