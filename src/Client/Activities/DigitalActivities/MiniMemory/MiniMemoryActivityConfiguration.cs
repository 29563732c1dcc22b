/*
 * Connects mini memory to the launcher, and asks for enough words to fill its largest grid.
 */
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.DigitalActivities.MiniMemory;

/// <summary>The configuration of <see cref="MiniMemoryMainLoop"/>.</summary>
public sealed class MiniMemoryActivityConfiguration : WordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.MiniMemory;

    /// <summary>
    /// Six words fill the six cards with which a round starts at most. The main loop can also play
    /// with fewer, because it lowers the number of cards to suit the words.
    /// </summary>
    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.NotExcluded, GameRequirements.AtLeast(6), GameRequirements.ReadOrHeard];

    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) => new MiniMemoryMainLoop((WordListActivityData)activityData!, activitySequence);
}
