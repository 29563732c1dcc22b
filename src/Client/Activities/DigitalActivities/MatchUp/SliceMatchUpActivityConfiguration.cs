/*
 * Connects the game of picture halves to the launcher, under the engine type MatchUp.
 */
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>The configuration of <see cref="SliceMatchUpActivity"/>.</summary>
public sealed class SliceMatchUpActivityConfiguration : WordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.MatchUp;

    /// <summary>
    /// The game inherits the 2 × 2 grid of ShadowMatchUpMainLoop, which draws four words, so
    /// AtLeast(4) has to follow any change to that grid.
    /// </summary>
    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.NotExcluded, GameRequirements.AtLeast(4), GameRequirements.NarratedSentence, GameRequirements.ReadOrHeard];

    /// <summary>
    /// Activity data of a type without a word list fails at the cast.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new SliceMatchUpActivity((WordListActivityData)activityData!, activitySequence, learningElementRegister: null);
}
