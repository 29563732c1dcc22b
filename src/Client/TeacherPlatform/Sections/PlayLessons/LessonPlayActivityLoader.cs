using System;
using System.Collections;
using Client.Activities;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Physicals;
using Tech.Flow;

namespace Client.TeacherPlatform.Sections.PlayLessons;

/// <summary>Starts the activities of a lesson that are played on the screen, each only when the one before has gone.</summary>
public sealed class LessonPlayActivityLoader : Transient
{
    private Transient? _loading;
    private PlayLessonActivityItem? _nextActivityButton;
    private Action? _loadFinishedCallback;

    public LessonPlayActivityLoader() => Deleted += static _ => QuitCurrent();

    public static bool IsDestroyingActivity => Current is { IsQuiting: true };

    private static ActivitySequence? Current => ActivityManager.Instance?.Current;

    /// <summary>The name under which an activity's icon and picture are kept; "" for one that has none.</summary>
    public static string GetContentSystemActivityName(EngineActivityType activityType) =>
        CurriculumToEngineActivityData.EngineActivityToContentSystemActivity.TryGetValue(activityType, out var name) ? name.ToString() : "";

    /// <param name="loadingFinishedCallback">Runs when the activity is about to begin, or could not be started; not if another is asked for first.</param>
    public void LoadActivity(PlayLessonActivityItem item, Action loadingFinishedCallback)
    {
        if (item != _nextActivityButton)
            CleanUp();
        _loadFinishedCallback = loadingFinishedCallback;
        if (item == _nextActivityButton)
            return;
        _nextActivityButton = item;
        _loading = NewCoroutine(() => Load(item.Activity!), startImmediate: false);
        _loading.Deleted += Loaded;
    }

    /// <summary>Stops what runs or loads.</summary>
    public void CleanUp()
    {
        _loadFinishedCallback = null;
        _loading?.Delete();
        QuitCurrent();
    }

    // The quitting belongs to nobody, so that it goes on when the lesson is left.
    private static void QuitCurrent()
    {
        if (Current is { IsDeleted: false, IsQuiting: false, IsExiting: false } activity)
            activity.Quit();
    }

    private static IEnumerator Load(ClassroomActivity activity)
    {
        while (Current != null)
            yield return null;
        GameCamera.VirtualCameraRender.LayerMask = GameCamera.Instance!.DefaultCullingMask;
        yield return activity.Run();
        yield return Current?.Loading;
        Current?.SetReady();
    }

    private void Loaded(Transient loading)
    {
        var callback = _loadFinishedCallback;
        _nextActivityButton = null;
        _loadFinishedCallback = null;
        if (!IsDeleted)
            callback?.Invoke();
    }
}
