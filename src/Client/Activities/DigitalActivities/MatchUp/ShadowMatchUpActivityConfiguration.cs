/*
 * Connects the shadow game to the launcher: it names the engine type, lists what the words must
 * satisfy and builds the main loop.
 */
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Entities.ActivityLauncher.Requirements;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>The configuration of <see cref="ShadowMatchUpMainLoop"/>.</summary>
public sealed class ShadowMatchUpActivityConfiguration : WordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.ShadowMatch;

    /// <summary>
    /// Four is the number of words that the main loop draws for its 2 × 2 grid, so the two must
    /// change together.
    /// </summary>
    public override List<ActivityRequirement> CreateActivityRequirements() =>
    [
        GameRequirements.NotExcluded,
        new RequireExclusion(RequireExclusion.IndistinctShadowExclusionID),
        GameRequirements.AtLeast(4),
        GameRequirements.NarratedSentence,
        GameRequirements.ReadOrHeard,
    ];

    /// <summary>
    /// The cast requires activity data with a word list. Null passes through it to the main loop.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new ShadowMatchUpMainLoop((WordListActivityData)activityData!, activitySequence, learningElementRegister: null);
}
