/*
 * Tells the launcher which activity this is and what its words must meet, and creates the game
 * from the word list.
 */
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.DigitalActivities.Patterns;

/// <summary>The configuration of <see cref="PatternsActivity"/>.</summary>
public sealed class PatternsActivityConfiguration : WordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.Patterns;

    /// <summary>
    /// Asks for four words, one for each answer place, although PatternsActivity itself starts with
    /// two.
    /// </summary>
    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.NotExcluded, GameRequirements.AtLeast(4), GameRequirements.NarratedSentence, GameRequirements.Read];

    /// <summary>
    /// Data of another type than a word list makes the cast throw. The executor and the tracker are
    /// not used.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) => new PatternsActivity((WordListActivityData)activityData!, activitySequence);
}
