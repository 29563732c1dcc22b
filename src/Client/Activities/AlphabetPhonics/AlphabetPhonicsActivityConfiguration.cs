/*
 * Builds the alphabet activity's main loop and its data for the launcher, with the default phonics
 * level wherever no specific one is given.
 */
using System;
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.AlphabetPhonics;

/// <summary>The configuration of <see cref="AlphabetPhonicsActivity"/>.</summary>
public sealed class AlphabetPhonicsActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.AlphabetPhonics;

    public override Type ActivityDataType => typeof(PhonicsLevelActivityData);

    /// <summary>
    /// Data that is null or of another type is replaced by the default level. The variation
    /// executor and the element tracker are not passed on.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new AlphabetPhonicsActivity(activityData as PhonicsLevelActivityData ?? PhonicsLevelActivityData.DefaultPhonicsLevel, activitySequence);

    /// <summary>
    /// The result is the default level, whatever the category and the elements are.
    /// </summary>
    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        PhonicsLevelActivityData.DefaultPhonicsLevel;
}
