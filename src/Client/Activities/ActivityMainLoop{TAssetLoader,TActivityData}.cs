using Client.Entities.ActivityLauncher;
using GameWorld.Learning.Core;

namespace Client.Activities;

/// <summary>A main loop with a loader for the pictures and sounds of its activity data.</summary>
public abstract class ActivityMainLoop<TAssetLoader, TActivityData> : ActivityMainLoop<TActivityData>
    where TAssetLoader : ActivityAssetLoader<TActivityData>, new()
    where TActivityData : ActivityData
{
    protected ActivityMainLoop(ActivityData? activityData, ActivitySequence activity, ILearningElementTracker? learningElementTracker = null)
        : base(activityData, activity, learningElementTracker) =>
        AssetLoader.SetActivityData(this, ActivityData, activity.ActivityConfig.CreateActivityRequirements());

    public TAssetLoader AssetLoader { get; } = new();
}
