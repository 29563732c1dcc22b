/*
 * Links the launcher to the balloon game: it names the engine type, lists what the content must
 * satisfy before the game is offered, and builds a new activity for each launch.
 */
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.DigitalActivities.BalloonPop;

/// <summary>The configuration of <see cref="BalloonPopActivity"/>.</summary>
public sealed class BalloonPopActivityConfiguration : WordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.BalloonPop;

    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.NotExcluded, GameRequirements.AtLeast(3), GameRequirements.ReadOrHeard];

    /// <summary>
    /// Data of another type makes the cast throw, whereas null passes through it.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) => new BalloonPopActivity((WordListActivityData)activityData!, activitySequence);
}
