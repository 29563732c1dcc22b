/*
 * Links the counting game's type to its list of requirements and to the factory method that builds
 * the activity.
 */
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.Activities2D.CountingSheep;

/// <summary>The configuration of <see cref="CountingSheepActivity"/>.</summary>
public sealed class CountingSheepActivityConfiguration : WordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.CountingSheep;

    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.NotExcluded, GameRequirements.AtLeast(3), GameRequirements.ReadOrHeard];

    /// <summary>
    /// The cast throws on data of another type, but lets null through to the activity. The
    /// variation executor is not passed on, as the game takes no such argument.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new CountingSheepActivity((WordListActivityData)activityData!, activitySequence, learningElementTracker);
}
