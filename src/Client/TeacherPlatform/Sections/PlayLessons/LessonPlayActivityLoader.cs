using System;
using System.Collections;
using Client.Activities;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Physicals;
using Tech.Engine;
using Tech.Flow;

namespace Client.TeacherPlatform.Sections.PlayLessons;

/// <summary>Starts the activities of a lesson that are played on the screen, each only when the one before has gone.</summary>
public sealed class LessonPlayActivityLoader : Transient
{
    private readonly PlayLessonsSection _playLessons;
    private Transient? _loadActivityCoro;
    private Transient? _startLoadCoro;
    private Transient? _runCoro;
    private Transient? _destroyCoro;
    private PlayLessonActivityItem? _nextActivityButton;
    private Action? _loadFinishedCallback;

    public LessonPlayActivityLoader(PlayLessonsSection playLessons)
    {
        _playLessons = playLessons;
        // The player, which owns all other routines, ends too.
        Deleted += _ => _ = new Coroutine(DestroyCurrentActivityAndLoadingActivity);
    }

    /// <summary>Whether an activity is being stopped. The next one waits for that.</summary>
    public bool IsDestroyingActivity => IsNotNullAndNotDeleted(_destroyCoro);

    /// <summary>The player of the lesson.</summary>
    public Scope Scope => _playLessons.ActivityPlayer!;

    private static ActivitySequence? Current => ActivityManager.Instance?.Current;

    private bool IsLoadingActivity => IsNotNullAndNotDeleted(_loadActivityCoro);

    /// <summary>The name under which an activity's icon and picture are kept; "" for one that has none.</summary>
    public static string GetContentSystemActivityName(EngineActivityType activityType) =>
        CurriculumToEngineActivityData.EngineActivityToContentSystemActivity.TryGetValue(activityType, out var name) ? name.ToString() : "";

    /// <summary>Starts an activity, after stopping the one that runs or loads.</summary>
    /// <param name="loadingFinishedCallback">Runs when the activity is about to begin, or could not be started; not if another is asked for first.</param>
    public void LoadActivity(PlayLessonActivityItem item, Action loadingFinishedCallback)
    {
        _loadFinishedCallback = loadingFinishedCallback;
        if (IsLoadingActivity && item == _nextActivityButton)
            return;
        DestroyCurrent();
        _startLoadCoro?.Delete();
        _startLoadCoro = Scope.NewCoroutine(() => StartLoad(item));
    }

    /// <summary>Stops what runs or loads.</summary>
    public void CleanUp()
    {
        _startLoadCoro?.Delete();
        DestroyCurrent();
    }

    /// <summary>Stops what runs or loads, if anything does.</summary>
    public void CleanUpIfAvailable()
    {
        if (IsLoadingActivity || Current != null)
            CleanUp();
    }

    private void DestroyCurrent()
    {
        if (!IsDestroyingActivity)
            _destroyCoro = Scope.NewCoroutine(DestroyCurrentActivityAndLoadingActivity);
    }

    private IEnumerator StartLoad(PlayLessonActivityItem item)
    {
        while (IsDestroyingActivity)
            yield return null;
        _nextActivityButton = item;
        _loadActivityCoro = Scope.NewCoroutine(
            () => LoadActivityInternal(item.Activity!), name: "LoadActivityInternal Coro for button: " + item.SceneObjectName);
        _loadActivityCoro.Deleted += _ => _nextActivityButton = null;
    }

    private IEnumerator LoadActivityInternal(ClassroomActivity activity)
    {
        while (Current != null)
            yield return null;
        // A routine of its own, because an activity that fails to start must not leave the lesson's buttons locked.
        _runCoro = Scope.NewCoroutine(activity.Run, startImmediate: false);
        yield return _runCoro;
        yield return Current?.Loading;
        Current?.SetReady();
        var callback = _loadFinishedCallback;
        _loadFinishedCallback = null;
        callback?.Invoke();
    }

    private IEnumerator DestroyCurrentActivityAndLoadingActivity()
    {
        _loadActivityCoro?.Delete();
        _runCoro?.Delete();
        if (Current is { IsDeleted: false } activity)
        {
            // It belongs to nobody, so that it goes on when the lesson is left.
            _ = new Coroutine(activity.QuitAndWait);
            yield return activity;
        }

        if (GameCamera.Instance is { } camera)
            GameCamera.VirtualCameraRender.LayerMask = camera.DefaultCullingMask;
    }
}
