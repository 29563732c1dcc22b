/*
 * Ties an activity type to the goodbye song and builds its data and its activity, with the long
 * song as the default in both.
 */
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Documents;

namespace Client.Activities.ByeByeSong;

/// <summary>Describes and creates <see cref="ByeByeSongActivity"/>.</summary>
public sealed class ByeByeSongActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.ByeByeSong;

    /// <summary>
    /// The cast yields null for missing data and for data of another type alike, so either case
    /// plays the long song instead of failing.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new ByeByeSongActivity(activityData as ByeByeSongActivityData ?? new ByeByeSongActivityData(ByeByeSongType.Long), activitySequence);

    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        new ByeByeSongActivityData(ByeByeSongType.Long);
}
