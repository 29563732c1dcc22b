using Client.Areas;
using Client.Entities.ActivityLauncher;

namespace Client.Activities;

/// <summary>An activity in an area of its own that needs no learning content. No activity of the game derives from it at present.</summary>
public abstract class ActivityMainLoopCustomArea(
    ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor activityVariationExecutor)
    : ActivityMainLoopCustomArea<DummyAssetLoader<ActivityData>, ActivityData>(activityData, activitySequence, activityVariationExecutor, null)
{
    /// <summary>An area that development tools force on all activities that can be played there.</summary>
    public static AreaNames DebugArea { get; set; } = AreaNames.Undefined;
}
