/*
 * Supplies the launcher with the parts of a monster game: its data, main loop, variations,
 * tutorial, wow moment and entry requirements. Each creating method builds a new object and keeps
 * no state here, so the caller has to pass the same activity on to the tutorial and the wow
 * moment.
 */
using System;
using System.Collections.Generic;
using Client.Activities.Common.UITutorial;
using Client.Activities.Monster.Tutorials;
using Client.Activities.Monster.Variants;
using Client.Entities.ActivityLauncher;
using Client.Entities.ActivityLauncher.Requirements;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.Monster;

/// <summary>The configuration of the monster game. It needs one word for each of its five rounds.</summary>
public sealed class MonsterActivityConfiguration : WordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.Battle;

    public override Type ActivityDataType => typeof(MonsterActivityData);

    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData,
        ActivitySequence activitySequence,
        ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker)
    {
        var executor = activityVariationExecutor ?? CreateActivityVariationExecutor();
        // Data of another type becomes null here instead of raising an error, and the constructor
        // accepts null.
        return new MonsterActivity(activityData as MonsterActivityData, activitySequence, executor, learningElementTracker);
    }

    /// <summary>
    /// Of the two categories, MonsterActivityData turns ListenUnderstandWord into a spoken question
    /// and ReadUnderstandWord into a written one.
    /// </summary>
    public override List<ActivityRequirement> CreateActivityRequirements() =>
    [
        GameRequirements.NotExcluded,
        GameRequirements.AtLeast(MonsterActivitySettings.MaximumRound),
        new RequireLearningCategory(TrackedLearningCategory.ReadUnderstandWord, TrackedLearningCategory.ListenUnderstandWord),
    ];

    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        new MonsterActivityData(learningElements ?? [], learningCategory);

    public override ActivityVariationExecutor CreateActivityVariationExecutor() => new MonsterActivityVariationExecutor();

    public override ActivityWowMoment CreateActivityWowMoment(ActivityMainLoop activityMainLoop) => new MonsterWowMoment(activityMainLoop);

    /// <summary>
    /// Unlike the data above, an activity of another type fails at once with an
    /// InvalidCastException.
    /// </summary>
    public override UITutorial CreateActivityTutorial(ActivityMainLoop activityMainLoop) => new MonsterTutorial((MonsterActivity)activityMainLoop);
}
