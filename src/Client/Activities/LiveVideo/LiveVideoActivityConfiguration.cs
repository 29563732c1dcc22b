/*
 * Ties the live video type to its data class and builds the activity from both the data and the
 * sequence.
 */
using System;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.LiveVideo;

/// <summary>Describes and creates <see cref="LiveVideoActivity"/>.</summary>
public sealed class LiveVideoActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.LiveVideo;

    public override Type ActivityDataType => typeof(VideoActivityData);

    /// <summary>
    /// The data must be a VideoActivityData, as ActivityDataType states, or the cast throws; the
    /// executor and the tracker are not passed on.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new LiveVideoActivity((VideoActivityData)activityData!, activitySequence);
}
