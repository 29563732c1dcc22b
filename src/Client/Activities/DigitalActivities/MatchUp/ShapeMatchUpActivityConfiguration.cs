/*
 * Connects the shape game to the launcher. The game has no words, so its requirements set no
 * minimum number of them, and the activity data is passed on without a cast to a word list.
 */
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>The configuration of <see cref="ShapeMatchUpActivity"/>.</summary>
public sealed class ShapeMatchUpActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.ShapeMatch;

    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.NotExcluded, GameRequirements.Read];

    /// <summary>
    /// The tracker is dropped, because the game has no words to track.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new ShapeMatchUpActivity(activityData!, activitySequence, learningElementTracker: null);
}
