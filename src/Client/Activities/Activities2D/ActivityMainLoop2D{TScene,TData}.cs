using Client.Entities.ActivityLauncher;

namespace Client.Activities.Activities2D;

/// <summary>The main loop of a 2D activity that has no asset loader and loads its content itself.</summary>
public abstract class ActivityMainLoop2D<TActivityScene, TActivityData>(TActivityData activityData, ActivitySequence activity)
    : ActivityMainLoop2D<TActivityScene, DummyAssetLoader<TActivityData>, TActivityData>(activityData, activity, null)
    where TActivityScene : ActivityScene2D, new()
    where TActivityData : ActivityData;
