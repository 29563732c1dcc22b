/*
 * Keeps the learning elements whose word belongs to at least one structure that a cloze structure
 * refers to.
 */
using System.Collections.Generic;
using System.Linq;
using Client.CurriculumObjects;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Documents;

namespace Client.Entities.ActivityLauncher.Requirements;

/// <summary>Requires that a word fits a sentence that can be shown with gaps.</summary>
public sealed class RequireClozeStructure : ActivityRequirement
{
    /// <summary>
    /// Without a requirement the list stays as it is. Otherwise the reference is set to a new list,
    /// and the old list object is not changed.
    /// </summary>
    public static void FilterLearningElementsByClozeStructure(
        ref List<LearningElement> elements,
        List<CurriculumStructure> structures,
        List<CurriculumClozeStructure> clozeStructures,
        RequireClozeStructure? requirement)
    {
        if (requirement != null)
            elements = elements.FindAll(element => ClozeStructureExists(element.CurriculumObject.ID, structures, clozeStructures));
    }

    /// <summary>
    /// One match is enough: if a word is found in structures A and B and only B has a cloze
    /// structure, the word passes.
    /// </summary>
    public static bool ClozeStructureExists(
        DocumentID wordId, IEnumerable<CurriculumStructure> structures, IEnumerable<CurriculumClozeStructure> clozeStructures) =>
        StructureCollection.FindByInputWord(structures, wordId).Exists(structure => ClozeExistsForStructureID(structure.ID, clozeStructures));

    /// <summary>
    /// A cloze structure whose Structure is null matches no real ID.
    /// </summary>
    public static bool ClozeExistsForStructureID(DocumentID structureId, IEnumerable<CurriculumClozeStructure> clozeStructures) =>
        clozeStructures.Any(cloze => cloze.Structure?.ID == structureId);
}
