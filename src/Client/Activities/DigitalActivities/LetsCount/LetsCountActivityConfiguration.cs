/*
 * Registers the counting game with the launcher, and turns the chosen learning elements into its
 * activity data. CreateActivity casts to the same data type that CreateActivityData builds, and
 * uses neither the variation executor nor the element tracker.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>The configuration of <see cref="LetsCountMainLoop"/>.</summary>
public sealed class LetsCountActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.LetsCount;

    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.NotExcluded, GameRequirements.AtLeast(3), GameRequirements.ReadOrHeard];

    public override Type ActivityDataType => typeof(LetsCountActivityData);

    /// <summary>
    /// A null list counts as empty. An element that is not a word becomes a null entry and is not
    /// dropped, so the list keeps its length and order.
    /// </summary>
    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        new LetsCountActivityData([.. (learningElements ?? []).Select(static element => element.CurriculumObject as CurriculumWord)]);

    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) => new LetsCountMainLoop((LetsCountActivityData)activityData!, activitySequence);
}
