using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.CurriculumObjects;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>Loads questions, answers and sentences in every way in which they can be filled.</summary>
public sealed class LanguageCheckAssetLoader : ActivityAssetLoader<LanguageCheckActivityData>
{
    public IEnumerator LoadAll()
    {
        var structures = ActivityData.Questions.OfType<CurriculumQuestion>()
            .SelectMany(static question => question.AnswerStructures.Prepend(question.QuestionStructure))
            .Concat(ActivityData.Structures);
        yield return Together(structures.OfType<CurriculumStructure>().SelectMany(LoadAllPermutations));
    }

    private IEnumerable<Transient> LoadAllPermutations(CurriculumStructure structure)
    {
        var ways = structure.GetAllPermutations().ConvertAll(static way => way.OfType<CurriculumWord>().ToList());
        if (ways.Count == 0)
            return [LoadStructureCurriculumAssets(structure, null, null)];
        return
        [
            .. ways.SelectMany(static way => way).Distinct().Select(LoadWord),
            .. ways.Select(way => LoadStructureCurriculumAssets(structure, way.ConvertAll(static word => word.ID), null)),
        ];
    }
}
