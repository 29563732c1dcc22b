/*
 * Ties the type SameAndDifferent to the requirements for playing the game and to the factory that
 * builds it from a word list.
 */
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.DigitalActivities.SameOrDifferent;

/// <summary>The configuration of <see cref="SameOrDifferentActivity"/>.</summary>
public sealed class SameOrDifferentActivityConfiguration : WordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.SameAndDifferent;

    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.NotExcluded, GameRequirements.AtLeast(3), GameRequirements.Read];

    /// <summary>
    /// The data must be a WordListActivityData, or the cast throws; null passes it. The variation
    /// executor and the element tracker play no part here.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) => new SameOrDifferentActivity((WordListActivityData)activityData!, activitySequence);
}
