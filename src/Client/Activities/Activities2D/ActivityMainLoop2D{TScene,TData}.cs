using Client.Entities.ActivityLauncher;

namespace Client.Activities.Activities2D;

/// <summary>A flat activity that loads by itself what its data names.</summary>
public abstract class ActivityMainLoop2D<TActivityScene, TActivityData>(TActivityData activityData, ActivitySequence activity)
    : ActivityMainLoop2D<TActivityScene, DummyAssetLoader<TActivityData>, TActivityData>(activityData, activity, null)
    where TActivityScene : ActivityScene2D, new()
    where TActivityData : ActivityData;
