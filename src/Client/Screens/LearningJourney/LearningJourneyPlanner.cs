using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities;
using Client.Classroom.Curriculum;
using Client.Entities.ActivityLauncher;
using Client.Entities.ActivityLauncher.Requirements;
using GameWorld.Learning.Core;
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data.Objects;

namespace Client.Screens.LearningJourney;

/// <summary>Chooses the learning content for the activities of a new journey.</summary>
/// <remarks>For an activity with words, the next words of the journey are considered first. After the last word, the first ones come again.</remarks>
public sealed class LearningJourneyPlanner(LearningJourneyActivityData content)
{
    private static readonly ActivityLauncherManager.ExtraLearningElementResolver[] ExtraLearningElementResolvers =
    [
        ActivityLauncherManager.GetExtraLearningElementsFromGivenPossibleWordIDs,
        ActivityLauncherManager.GetExtraLearningElementsFromNonMasteredWordsInPreviousLevels,
    ];

    private readonly List<CurriculumWord> _words = [.. content.CurriculumWords];

    /// <summary>Whether a saved activity is still supported, and all its content is still in the curriculum.</summary>
    public static bool CanBePlayed(LearningJourneyActivity activity)
    {
        if (LearningJourneyScreen.GetActivityConfiguration(activity.ActivityType) is not { IsSupported: true })
            return false;
        return activity.Words is { Count: > 0 } words ? !words.Contains(null) : activity.CurriculumObject != null;
    }

    /// <summary>Creates the data with which a saved activity is started.</summary>
    public static ActivityData DataOf(ActivityConfiguration config, LearningJourneyActivity activity)
    {
        if (activity.Words is not { Count: > 0 } words)
            return config.CreateActivityData(activity.CurriculumObject!);
        var elements = AdaptiveLearning.GetInstance().GetLearningElements([.. words.OfType<CurriculumWord>()], activity.LearningCategory);
        return config.CreateActivityData(activity.LearningCategory, elements);
    }

    /// <summary>Returns the words that an activity practises.</summary>
    public static List<CurriculumWord> WordsOf(LearningJourneyActivity activity) => activity.CurriculumObject is CurriculumPhonicsWordList phonics
        ? [.. phonics.Words.Select(static word => word.Word?.GetObject<CurriculumWord>()).OfType<CurriculumWord>()]
        : [.. activity.Words!.OfType<CurriculumWord>()];

    /// <summary>Chooses the content for an activity. The result is null if there is too little, even with words of earlier levels.</summary>
    public Future<LearningJourneyActivity?> Choose(ActivityConfiguration config, Transient owner)
    {
        var choice = owner.NewFuture<LearningJourneyActivity?>();
        var requirements = config.CreateActivityRequirements() ?? [];
        if (requirements.FirstOf<RequiresCurriculumObject>() is { } source)
            choice.SetValue(ChoosePhonics(config, source));
        else
            owner.NewCoroutine(() => ChooseWords(config, requirements, choice));
        return choice;
    }

    private LearningJourneyActivity? ChoosePhonics(ActivityConfiguration config, RequiresCurriculumObject source) =>
        source.CurriculumObject == typeof(CurriculumPhonicsWordList) && content.PhonicsLevels.Count > 0
            ? new LearningJourneyActivity(config.Type, Rand.RandomItem(content.PhonicsLevels))
            : null;

    private IEnumerator ChooseWords(ActivityConfiguration config, List<ActivityRequirement> requirements, Future<LearningJourneyActivity?> choice)
    {
        var possibleIds = _words.ConvertAll(static word => word.ID);
        var taken = _words.Take(requirements.FirstOf<RequireMinimumElements>()?.Number ?? 0).ToList();
        _words.RemoveRange(0, taken.Count);
        _words.AddRange(taken);
        var selection = ActivityLauncherManager.SelectLearningContent(
            requirements, AdaptiveLearning.GetInstance().GetLearningElements(taken), possibleIds, ExtraLearningElementResolvers);
        yield return selection;
        choice.SetValue(selection.Value is (var category, { Count: > 0 } elements)
            ? new LearningJourneyActivity(config.Type, [.. elements.Select(static element => (CurriculumWord)element.CurriculumObject).Distinct()], category)
            : null);
    }
}
