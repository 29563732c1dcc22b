using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Entities.ActivityLauncher.Requirements;
using GameWorld.Core;
using GameWorld.Learning.Core;
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data.Documents;
using LearningContent = System.Tuple<
    Velmont.Wrenfold.Shared.Learning.LearningCategory,
    System.Collections.Generic.List<GameWorld.Learning.Core.LearningElement>?>;

namespace Client.Entities.ActivityLauncher;

// The choice of the words that an activity is played with.
public sealed partial class ActivityLauncherManager
{
    /// <summary>Finds additional words for a selection that has too few.</summary>
    public delegate List<LearningElement> ExtraLearningElementResolver(
        TrackedLearningCategory selectedLearningCategory, List<LearningElement> selectedLearningElements, bool noCategorySpecified,
        List<DocumentID> possibleCurriculumWordIDs);

    /// <summary>The sources of additional words, in the order of use: words of earlier levels that are not mastered yet, then any possible word.</summary>
    public static IReadOnlyList<ExtraLearningElementResolver> Resolvers { get; } =
        [GetExtraLearningElementsFromNonMasteredWordsInPreviousLevels, GetExtraLearningElementsFromGivenPossibleWordIDs];

    /// <summary>Chooses a learning category and words of that category that meet an activity's requirements.</summary>
    /// <returns>
    /// Null if there are too few suitable words. If the requirements name no learning category, the result has the suitable words of all categories,
    /// however few. The list of words is null if the requirements ask for none.
    /// </returns>
    public static Future<LearningContent?> SelectLearningContent(
        List<ActivityRequirement>? requirements,
        List<LearningElement> learningElements,
        List<DocumentID> possibleCurriculumWordIDs,
        IEnumerable<ExtraLearningElementResolver> extraLearningElementResolvers)
    {
        var content = GlobalScope.Instance!.NewFuture<LearningContent?>();
        if (requirements.FirstOf<RequireMinimumElements>() is { Number: > 0 } minimum)
            GlobalScope.Instance.NewCoroutine(() => Select(requirements!, minimum.Number));
        else
            content.SetValue(new(TrackedLearningCategory.ListenUnderstandWord, null));
        return content;

        IEnumerator Select(List<ActivityRequirement> all, int needed)
        {
            var filter = new LearningContentFilter(all);
            var candidates = learningElements.ToList();
            yield return filter.Apply(candidates);
            if (all.FirstOf<RequireLearningCategory>()?.LearningCategories is not { Length: > 0 } categories)
            {
                content.SetValue(new(TrackedLearningCategory.ListenUnderstandWord, candidates));
                yield break;
            }

            var category = FindLargestCategory(categories, candidates);
            var selection = candidates.FindAll(element => element.Category == category);
            foreach (var resolver in extraLearningElementResolvers)
            {
                if (selection.Count >= needed)
                    break;
                var extra = resolver(category, selection, noCategorySpecified: false, possibleCurriculumWordIDs);
                yield return filter.Apply(extra);
                selection.AddRange(extra.Take(needed - selection.Count));
            }

            content.SetValue(selection.Count < needed ? null : new(category, Rand.ToRandomizedOrder(selection)));
        }
    }

    public static List<LearningElement> GetExtraLearningElementsFromNonMasteredWordsInPreviousLevels(
        TrackedLearningCategory selectedLearningCategory, List<LearningElement> selectedLearningElements, bool noCategorySpecified,
        List<DocumentID> possibleCurriculumWordIDs) =>
        AdaptiveLearning.GetInstance().GetNonMasteredLearningElements(
            GameWorldProgression.GetInstance().Progression.GetCurriculumWordIDsFromPreviousLevels(),
            noCategorySpecified ? null : selectedLearningCategory,
            selectedLearningElements);

    /// <summary>Returns the words in random order. A child who has learnt them all would otherwise get the same few words in every game.</summary>
    public static List<LearningElement> GetExtraLearningElementsFromGivenPossibleWordIDs(
        TrackedLearningCategory selectedLearningCategory, List<LearningElement> selectedLearningElements, bool noCategorySpecified,
        List<DocumentID> possibleCurriculumWordIDs)
    {
        var category = noCategorySpecified ? null : (TrackedLearningCategory?)selectedLearningCategory;
        return Rand.ToRandomizedOrder(AdaptiveLearning.GetInstance().GetLearningElements(possibleCurriculumWordIDs, category, selectedLearningElements));
    }

    /// <summary>Returns the category with the most candidates: the last one of several equals, or a random one if there are no candidates.</summary>
    private static TrackedLearningCategory FindLargestCategory(TrackedLearningCategory[] categories, List<LearningElement> candidates) =>
        candidates.Exists(element => categories.Contains(element.Category))
            ? Enumerable.Reverse(categories).MaxBy(category => candidates.Count(element => element.Category == category))
            : Rand.RandomItem(categories);
}
