/*
 * Gathers the sentences of the questions, their answers and the separate sentences into one
 * sequence, expands each into its word combinations, and waits for all the resulting loads
 * together.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.CurriculumObjects;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>Loads the recordings and pictures of questions, answers and sentences, for every combination of words that can fill their gaps.</summary>
public sealed class LanguageCheckAssetLoader : ActivityAssetLoader<LanguageCheckActivityData>
{
    public IEnumerator LoadAll()
    {
        // Missing sentences may be in this sequence; OfType removes them before the expansion.
        var structures = ActivityData.Questions.OfType<CurriculumQuestion>()
            .SelectMany(static question => question.AnswerStructures.Prepend(question.QuestionStructure))
            .Concat(ActivityData.Structures);
        yield return WaitForAll(structures.OfType<CurriculumStructure>().SelectMany(LoadAllPermutations));
    }

    private IEnumerable<Transient> LoadAllPermutations(CurriculumStructure structure)
    {
        var permutations = structure.GetAllPermutations().ConvertAll(static words => words.OfType<CurriculumWord>().ToList());
        if (permutations.Count == 0)
            return [LoadStructureCurriculumAssets(structure, null, null)];
        // With the combinations (a, b) and (a, c), this requests the words a, b and c once each,
        // and the sentence twice, once for each pair of IDs.
        return
        [
            .. permutations.SelectMany(static words => words).Distinct().Select(LoadWord),
            .. permutations.Select(words => LoadStructureCurriculumAssets(structure, words.ConvertAll(static word => word.ID), null)),
        ];
    }
}
