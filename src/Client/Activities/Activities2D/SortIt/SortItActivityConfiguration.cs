/*
 * Registers the sorting game under its activity type, states what a word list must meet for it,
 * and builds the activity on request.
 */
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.Activities2D.SortIt;

/// <summary>The configuration of <see cref="SortItActivity"/>.</summary>
public sealed class SortItActivityConfiguration : WordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.SortIt;

    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.NotExcluded, GameRequirements.AtLeast(1), GameRequirements.Read];

    /// <summary>
    /// The data must be a WordListActivityData: another type makes the cast throw, while null
    /// passes the cast and reaches the activity's constructor.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new SortItActivity((WordListActivityData)activityData!, activitySequence, learningElementTracker);
}
