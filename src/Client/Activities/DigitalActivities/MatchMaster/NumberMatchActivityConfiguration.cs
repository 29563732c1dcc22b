/*
 * Connects the number game to the launcher by stating its requirements and creating the game.
 */
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>The configuration of <see cref="NumberMatchUpActivity"/>.</summary>
public sealed class NumberMatchActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.NumberMatchUps;

    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.NotExcluded, GameRequirements.ReadOrHeard];

    /// <summary>
    /// The data passed in is ignored and the default word list is used, because the game makes its
    /// items from the numbers 1 to NumberMatchActivitySettings.MaxNumbers. The base class still
    /// needs a word list for its constructor.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new NumberMatchUpActivity(WordListActivityData.DefaultWordListActivityData, activitySequence, learningElementRegister: null);
}
