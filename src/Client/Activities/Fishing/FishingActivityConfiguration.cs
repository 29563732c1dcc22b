/*
 * Supplies the fishing-specific parts of a word-list activity. The overrides keep no state, and
 * the factory methods build new objects on each call. CreateActivityData makes the data type that
 * CreateActivity accepts, and the main loop made there is what the celebration and tutorial
 * factories need.
 */
using System;
using System.Collections.Generic;
using Client.Activities.Common.UITutorial;
using Client.Activities.Fishing.Tutorials;
using Client.Activities.Fishing.Variants;
using Client.Entities.ActivityLauncher;
using Client.Entities.ActivityLauncher.Requirements;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.Fishing;

/// <summary>Describes fishing, which needs a word for each pelican.</summary>
public sealed class FishingActivityConfiguration : WordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.Fishing;

    public override Type ActivityDataType => typeof(FishingActivityData);

    /// <summary>
    /// Data of another type becomes null here instead of throwing, and a null executor is replaced
    /// by a new one.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new FishingActivity(
            activityData as FishingActivityData, activitySequence, activityVariationExecutor ?? CreateActivityVariationExecutor(), learningElementTracker);

    /// <summary>
    /// The minimum of six words matches the assertion in PelicanManager.SetLearningData, so both
    /// must use the same constant.
    /// </summary>
    public override List<ActivityRequirement> CreateActivityRequirements() =>
    [
        GameRequirements.NotExcluded,
        new RequireExclusion(RequireExclusion.FishingExclusionID),
        GameRequirements.AtLeast(FishingActivitySettings.TotalPelicanForMatchingGame),
        new RequireLearningCategory(TrackedLearningCategory.ListenUnderstandWord, TrackedLearningCategory.ReadUnderstandWord),
    ];

    /// <summary>
    /// A null list becomes empty. ListenUnderstandWord yields Speech questions, any other category
    /// Reading.
    /// </summary>
    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        new FishingActivityData(learningElements ?? [], learningCategory);

    public override ActivityVariationExecutor CreateActivityVariationExecutor() => new FishingActivityVariantExecutor();

    /// <summary>
    /// The cast throws if the main loop belongs to another activity.
    /// </summary>
    public override ActivityWowMoment CreateActivityWowMoment(ActivityMainLoop activityMainLoop) => new FishingWowSequence((FishingActivity)activityMainLoop);

    public override UITutorial CreateActivityTutorial(ActivityMainLoop activityMainLoop) => new FishingTutorial((FishingActivity)activityMainLoop);
}
