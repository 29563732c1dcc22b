using Client.Entities.ActivityLauncher;

namespace Client.Activities.Activities2D;

/// <summary>The main loop of a 2D activity that needs no learning content.</summary>
public abstract class ActivityMainLoop2D<TActivityScene>(ActivityData activityData, ActivitySequence activity)
    : ActivityMainLoop2D<TActivityScene, ActivityData>(activityData, activity)
    where TActivityScene : ActivityScene2D, new();
