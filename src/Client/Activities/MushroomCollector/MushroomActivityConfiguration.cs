/*
 * Tells the launcher when the mushroom game can be offered, and creates its data, main loop,
 * variation, celebration and tutorial. The data made by CreateActivityData goes into
 * CreateActivity, and the activity that results goes into the celebration and the tutorial.
 */
using System;
using System.Collections.Generic;
using Client.Activities.Common.UITutorial;
using Client.Activities.MushroomCollector.Variants;
using Client.Entities.ActivityLauncher;
using Client.Entities.ActivityLauncher.Requirements;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.MushroomCollector;

/// <summary>Describes the game in which the child runs to the picture of a word, and picks what grows there.</summary>
public sealed class MushroomActivityConfiguration : WordListActivityConfiguration
{
    public const int FewestWords = 7;

    public override EngineActivityType Type => EngineActivityType.Mushroom;

    public override Type ActivityDataType => typeof(MushroomActivityData);

    /// <summary>
    /// Data of another type becomes null through the cast instead of throwing. Without an executor,
    /// a new one is created.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new MushroomActivity(
            activityData as MushroomActivityData, activitySequence, activityVariationExecutor ?? CreateActivityVariationExecutor(), learningElementTracker);

    /// <summary>
    /// These two categories are the ones for which MushroomActivityData knows a form of question. A
    /// third one added only here would make its constructor throw.
    /// </summary>
    public override List<ActivityRequirement> CreateActivityRequirements() =>
    [
        GameRequirements.NotExcluded,
        GameRequirements.AtLeast(FewestWords),
        new RequireLearningCategory(TrackedLearningCategory.ReadUnderstandWord, TrackedLearningCategory.ListenUnderstandWord),
    ];

    /// <summary>
    /// A missing list becomes an empty one, but an unsupported category throws.
    /// </summary>
    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        new MushroomActivityData(learningCategory, learningElements ?? []);

    public override ActivityVariationExecutor CreateActivityVariationExecutor() => new MushroomActivityVariationExecutor();

    /// <summary>
    /// The cast here and in the tutorial below throws for any main loop but a MushroomActivity.
    /// </summary>
    public override ActivityWowMoment CreateActivityWowMoment(ActivityMainLoop activityMainLoop) => new MushroomWowSequence((MushroomActivity)activityMainLoop);

    public override UITutorial CreateActivityTutorial(ActivityMainLoop activityMainLoop) => new MushroomTutorial((MushroomActivity)activityMainLoop);
}
