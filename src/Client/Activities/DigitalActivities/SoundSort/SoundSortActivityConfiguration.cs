/*
 * Registers the sound sort game with its requirements, at least six learning elements that are not
 * excluded, and builds the activity from its word list data.
 */
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.DigitalActivities.SoundSort;

/// <summary>The configuration of <see cref="SoundSortActivity"/>.</summary>
public sealed class SoundSortActivityConfiguration : PhonicsWordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.SoundSort;

    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.NotExcluded, GameRequirements.AtLeast(6)];

    /// <summary>
    /// The data must be a PhonicsWordListActivityData, since the cast throws for another type. The
    /// variation executor and the tracker are not passed on.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) => new SoundSortActivity((PhonicsWordListActivityData)activityData!, activitySequence);
}
