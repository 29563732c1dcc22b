using Client.Entities.ActivityLauncher;
using GameWorld.Learning.Core;
using Tech.General;

namespace Client.Activities;

/// <summary>A main loop whose activity data must be of exactly one type.</summary>
public abstract class ActivityMainLoop<TActivityData> : ActivityMainLoop
    where TActivityData : ActivityData
{
    protected ActivityMainLoop(ActivityData? activityData, ActivitySequence activity, ILearningElementTracker? learningElementTracker = null)
        : base(activity)
    {
        Assert.NotNull(activityData, "Must provide ActivityData for activities that depend on it: {0}", this);
        Assert.True(
            activityData.GetType() == typeof(TActivityData),
            "Can only start activities with the ActivityData type it supports, tried running {0}  with  {1} when it requires {2}",
            GetType().Name, activityData.GetType().Name, typeof(TActivityData).Name);
        ActivityData = (TActivityData)activityData;
        LearningElementTracker = learningElementTracker;
    }

    public TActivityData ActivityData { get; }

    /// <summary>Records the child's answers for the learning model, or null if nothing is recorded, as in the classroom.</summary>
    public ILearningElementTracker? LearningElementTracker { get; }
}
