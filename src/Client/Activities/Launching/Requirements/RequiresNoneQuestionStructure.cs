using System.Collections.Generic;
using Client.CurriculumObjects;
using Velmont.Curriculum.Data.Documents;

namespace Client.Entities.ActivityLauncher.Requirements;

/// <summary>Requires sentences that are not questions. This holds for all activities, so listing the requirement has no effect.</summary>
public sealed class RequiresNoneQuestionStructure : ActivityRequirement
{
    /// <param name="questionIndex">The questions by the IDs of the sentences that ask them.</param>
    public static void RejectStructuresThatAreQuestions(ref List<CurriculumStructure> structures, Dictionary<DocumentID, CurriculumQuestion> questionIndex) =>
        structures = structures.FindAll(structure => !questionIndex.ContainsKey(structure.ID));
}
