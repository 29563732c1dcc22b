using System;
using System.Collections;
using Client.Activities;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Physicals;
using Tech.Engine;
using Tech.Flow;

namespace Client.TeacherPlatform.Sections.PlayLessons;

/// <summary>Starts the digital activities of a lesson, each only after the previous one has ended.</summary>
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
        Deleted += _ => StopAfterDeletion();
    }

    /// <summary>Whether an activity is being stopped.</summary>
    public bool IsDestroyingActivity => IsNotNullAndNotDeleted(_destroyCoro);

    /// <summary>The player of the lesson, which owns the loading routines.</summary>
    public Scope Scope => _playLessons.ActivityPlayer!;

    private static ActivitySequence? Current => ActivityManager.Instance?.Current;

    private bool IsLoadingActivity => IsNotNullAndNotDeleted(_loadActivityCoro);

    /// <summary>Returns the name by which the content system identifies an activity, or "" if it has none.</summary>
    public static string GetContentSystemActivityName(EngineActivityType activityType) =>
        CurriculumToEngineActivityData.EngineActivityToContentSystemActivity.TryGetValue(activityType, out var name) ? name.ToString() : "";

    /// <summary>Stops the current activity and starts another one.</summary>
    /// <param name="loadingFinishedCallback">
    /// Called when the activity is about to begin or could not be started, but not if another activity is requested or the lesson is left before that.
    /// </param>
    public void LoadActivity(PlayLessonActivityItem item, Action loadingFinishedCallback)
    {
        _loadFinishedCallback = loadingFinishedCallback;
        if (IsLoadingActivity && item == _nextActivityButton)
            return;
        DestroyCurrent();
        _startLoadCoro?.Delete();
        _startLoadCoro = Scope.NewCoroutine(() => StartLoad(item));
    }

    /// <summary>Stops the activity that is running or loading, and cancels a requested one that has not begun to load.</summary>
    public void CleanUp()
    {
        _startLoadCoro?.Delete();
        DestroyCurrent();
    }

    /// <summary>Calls <see cref="CleanUp"/> if an activity is running or loading.</summary>
    public void CleanUpIfAvailable()
    {
        if (IsLoadingActivity || Current != null)
            CleanUp();
    }

    /// <summary>Stops the activity in a routine without an owner, because the player that owns the others is being deleted too.</summary>
    private void StopAfterDeletion() => _ = new Coroutine(DestroyCurrentActivityAndLoadingActivity);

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
        // A separate coroutine, so that the callback still runs and unlocks the lesson's buttons if the activity fails to start.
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
            // This routine has no owner, so that it completes even if the teacher leaves the lesson.
            _ = new Coroutine(activity.QuitAndWait);
            yield return activity;
        }

        if (GameCamera.Instance is { } camera)
            GameCamera.VirtualCameraRender.LayerMask = camera.DefaultCullingMask;
    }
}
