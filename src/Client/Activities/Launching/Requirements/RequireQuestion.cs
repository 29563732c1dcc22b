/*
 * Keeps a word if at least one sentence structure that it fits serves as the question or as an
 * answer of a curriculum question. The filter goes from the word's ID to its structures, and from
 * each structure's ID to the questions.
 */
using System.Collections.Generic;
using System.Linq;
using Client.CurriculumObjects;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Documents;

namespace Client.Entities.ActivityLauncher.Requirements;

/// <summary>Requires that a word fits a sentence that asks or answers a question.</summary>
public sealed class RequireQuestion : ActivityRequirement
{
    public static void FilterLearningElementByQuestion(
        ref List<LearningElement> elements, List<CurriculumStructure> structures, List<CurriculumQuestion> questions, RequireQuestion? requirement)
    {
        if (requirement != null)
            elements = elements.FindAll(element => QuestionExists(element.CurriculumObject.ID, structures, questions));
    }

    /// <summary>
    /// One matching structure is enough; a word that fits none gives false.
    /// </summary>
    public static bool QuestionExists(DocumentID wordId, IEnumerable<CurriculumStructure> structures, IEnumerable<CurriculumQuestion> questions) =>
        StructureCollection.FindByInputWord(structures, wordId).Exists(structure => QuestionExistsForStructureID(structure.ID, questions));

    /// <summary>
    /// A question without a structure of its own can still match through its answers.
    /// </summary>
    public static bool QuestionExistsForStructureID(DocumentID structureId, IEnumerable<CurriculumQuestion> questions) =>
        questions.Any(question => question.QuestionStructure?.ID == structureId || question.AnswerStructures.Exists(answer => answer?.ID == structureId));
}
