/*
 * Connects the letter game to the launcher by naming its type and data class and by creating the
 * game. The default word list serves as data whatever category or elements are passed in, because
 * the game takes its letters from its own alphabet.
 */
using System;
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>The configuration of <see cref="LetterMatchActivity"/>.</summary>
public sealed class LetterMatchActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.LetterMatch;

    public override Type ActivityDataType => typeof(WordListActivityData);

    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        WordListActivityData.DefaultWordListActivityData;

    /// <summary>
    /// The data must be a WordListActivityData, or the cast throws. The tracker is not passed on,
    /// as the game records no results for single words.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new LetterMatchActivity((WordListActivityData)activityData!, activitySequence, learningElementRegister: null);
}
