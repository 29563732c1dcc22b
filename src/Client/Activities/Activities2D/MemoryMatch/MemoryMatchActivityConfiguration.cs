/*
 * Ties the memory game's activity type to the requirements for playing it and to the construction
 * of its activity from a word list and a running sequence.
 */
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.Activities2D.MemoryMatch;

/// <summary>The configuration of <see cref="MemoryMatchActivity"/>.</summary>
public sealed class MemoryMatchActivityConfiguration : WordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.MemoryMatch;

    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.NotExcluded, GameRequirements.AtLeast(4), GameRequirements.ReadOrHeard];

    /// <summary>
    /// The data must be a WordListActivityData: any other type throws InvalidCastException here,
    /// while null passes the cast and reaches the constructor. The variation executor is ignored.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new MemoryMatchActivity((WordListActivityData)activityData!, activitySequence, learningElementTracker);
}
