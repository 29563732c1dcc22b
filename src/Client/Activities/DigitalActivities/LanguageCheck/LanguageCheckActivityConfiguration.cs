/*
 * Registers the language check with the launcher: its activity type, its data type, the
 * requirements for the learning elements, and the main loop. CreateActivity casts the activity
 * data to LanguageCheckActivityData, so data of another type throws, while null passes the cast;
 * the variation executor and the element tracker go unused.
 */
using System;
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.DigitalActivities.LanguageCheck;

/// <summary>The configuration of <see cref="LanguageCheckActivity"/>.</summary>
public sealed class LanguageCheckActivityConfiguration : WordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.LanguageCheck;

    public override Type ActivityDataType => typeof(LanguageCheckActivityData);

    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.NotExcluded, GameRequirements.AtLeast(1), GameRequirements.NarratedSentence, GameRequirements.ReadOrHeard];

    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) => new LanguageCheckActivity((LanguageCheckActivityData)activityData!, activitySequence);
}
