/*
 * Ties the phonics revision's activity type to the requirements for playing it and to the factory
 * that builds it from a phonics word list.
 */
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.DigitalActivities.PhonicsRevision;

/// <summary>The configuration of <see cref="PhonicsRevisionActivity"/>.</summary>
public sealed class PhonicsRevisionActivityConfiguration : PhonicsWordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.PhonicsRevision;

    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.NotExcluded, GameRequirements.AtLeast(4)];

    /// <summary>
    /// The cast throws for any other kind of activity data, while null passes it and reaches the
    /// constructor. The executor and the tracker are ignored.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) => new PhonicsRevisionActivity((PhonicsWordListActivityData)activityData!, activitySequence);
}
