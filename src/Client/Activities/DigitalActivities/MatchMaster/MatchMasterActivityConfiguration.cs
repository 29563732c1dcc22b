/*
 * Connects the word game to the launcher by stating which words qualify and creating the game from
 * the word list it is given.
 */
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>The configuration of <see cref="MatchMasterActivity"/>.</summary>
public sealed class MatchMasterActivityConfiguration : WordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.MatchMaster;

    /// <summary>
    /// One round uses at most three different words, so the minimum of five leaves some choice
    /// between rounds.
    /// </summary>
    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.NotExcluded, GameRequirements.AtLeast(5), GameRequirements.NarratedSentence, GameRequirements.ReadOrHeard];

    /// <summary>
    /// The data has to be a WordListActivityData, or the cast throws.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new MatchMasterActivity((WordListActivityData)activityData!, activitySequence, learningElementRegister: null);
}
