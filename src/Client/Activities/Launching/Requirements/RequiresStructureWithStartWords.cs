/*
 * Keeps a word if at least one sentence structure that it fits begins with one of the required
 * word sequences. The filter looks up the structures by the word's ID and compares their opening
 * words.
 */
using System.Collections.Generic;
using System.Linq;
using Client.CurriculumObjects;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Documents;

namespace Client.Entities.ActivityLauncher.Requirements;

/// <summary>Requires that a word fits a sentence that starts with one of several word sequences. Upper and lower case matter.</summary>
public sealed class RequiresStructureWithStartWords(List<string[]> startWordsList) : ActivityRequirement
{
    public List<string[]> StartWordsList { get; } = startWordsList;

    public static void FilterLearningElementsByStructuresWithStartWords(
        ref List<LearningElement> elements, List<CurriculumStructure> structures, RequiresStructureWithStartWords? requirement)
    {
        if (requirement != null)
            elements = elements.FindAll(element => StructureStartsWith(element.CurriculumObject.ID, structures, requirement.StartWordsList));
    }

    public static bool StructureStartsWith(DocumentID wordId, IEnumerable<CurriculumStructure> structures, List<string[]> startWordsList) =>
        StructureCollection.FindByInputWord(structures, wordId).Exists(structure => StructureStartsWith(structure, startWordsList));

    /// <summary>
    /// Take returns fewer words if the sentence is shorter than the start, so the comparison fails
    /// without an exception. The start "Is", "it" matches "Is", "it", "red", but not "Is" alone.
    /// </summary>
    public static bool StructureStartsWith(CurriculumStructure structure, List<string[]> startWordsList) =>
        startWordsList.Exists(start => structure.Words.Take(start.Length).SequenceEqual(start));
}
