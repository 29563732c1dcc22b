/*
 * Registers the language revision with the launcher: its type, its data type, its one requirement
 * and its main loop. CreateActivity needs data of type LanguageRevisionActivityData, or the cast
 * throws; null passes the cast. It hands the element tracker on to the activity and ignores the
 * variation executor.
 */
using System;
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.DigitalActivities.LanguageRevision;

/// <summary>The configuration of <see cref="LanguageRevisionActivity"/>.</summary>
public sealed class LanguageRevisionActivityConfiguration : WordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.LanguageRevision;

    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.ReadOrHeard];

    public override Type ActivityDataType => typeof(LanguageRevisionActivityData);

    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new LanguageRevisionActivity((LanguageRevisionActivityData)activityData!, activitySequence, learningElementTracker);
}
