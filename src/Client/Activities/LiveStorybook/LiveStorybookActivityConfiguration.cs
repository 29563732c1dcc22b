/*
 * Ties the live storybook type to its data class and builds the activity from both the data and
 * the sequence.
 */
using System;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.LiveStorybook;

/// <summary>Describes and creates <see cref="LiveStorybookActivity"/>.</summary>
public sealed class LiveStorybookActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.LiveStorybook;

    public override Type ActivityDataType => typeof(URLActivityData);

    /// <summary>
    /// The data must be a URLActivityData: another type fails at the cast, and null in the
    /// activity's constructor, which reads ContentUrl.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new LiveStorybookActivity((URLActivityData)activityData!, activitySequence);
}
