using Client.Activities;
using Client.Entities.ActivityLauncher;
using Tech.Flow;

namespace Client.TeacherPlatform.Sections.PlayLessons;

public sealed partial class ActivityPlayer
{
    /// <summary>The running digital activity. It is set when the main loop starts, and cleared when the teacher selects another button.</summary>
    private ActivitySequence? _currentDigitalActivity;

    private ActivitySequence? _suspendedForInstructions;

    private bool IsDigitalActivityBusy => _currentDigitalActivity is { IsDeleted: false } and ({ IsRestarting: true } or { IsExiting: true });

    private static void OnActivityMainLoopRestarting(ActivityMainLoop mainLoop) => ToggleAudio(false);

    private void FollowActivities()
    {
        var manager = ActivityManager.Instance!;
        manager.ActivityMainLoopStarted += OnActivityMainLoopStarted;
        manager.ActivityMainLoopRestarting += OnActivityMainLoopRestarting;
        manager.ActivityMainLoopRestarted += OnActivityMainLoopRestarted;
        Deleted += _ =>
        {
            manager.ActivityMainLoopStarted -= OnActivityMainLoopStarted;
            manager.ActivityMainLoopRestarting -= OnActivityMainLoopRestarting;
            manager.ActivityMainLoopRestarted -= OnActivityMainLoopRestarted;
        };
    }

    private void LoadDigitalActivity(PlayLessonActivityItem button)
    {
        _playLessons.SetLoadingIconVisible(true);
        Display.IsAnimatingDisplays = true;
        _activityLoader.LoadActivity(button, () => OnActivityLoaded(button));
    }

    private void OnActivityLoaded(PlayLessonActivityItem button)
    {
        Display.IsAnimatingDisplays = false;
        _playLessons.SetLoadingIconVisible(false);
        if (ActivityManager.Instance!.Current is { } activity)
            activity.Deleted += _ => OnFinishedShowingActivity(button);
        else
            OnFinishedShowingActivity(button);
        button.EnableInfoButton();
    }

    /// <summary>Continues an automated lesson when an activity has ended or could not be started.</summary>
    private void OnFinishedShowingActivity(PlayLessonActivityItem button) => Automate(button, () => SwitchButton(toNext: true));

    private void OnActivityMainLoopStarted(ActivityMainLoop mainLoop)
    {
        // The activity may have been quit during a restart.
        if (ActivityManager.Instance!.Current is not { IsQuiting: false } activity)
            return;
        if (activity != _currentDigitalActivity)
            activity.Deleted += OnDigitalActivityCompleted;
        _currentDigitalActivity = activity;
        ToggleAudio(true);
        Display.SetVisible(false);
    }

    private void OnActivityMainLoopRestarted(ActivityMainLoop mainLoop) => Display.SetVisible(true);

    private void OnDigitalActivityCompleted(Transient activity)
    {
        if (!IsDeleted && activity == _currentDigitalActivity && Neighbour(toNext: true) is { } next)
            OnButtonPressed(next);
    }

    private void SuspendForInstructions()
    {
        // An activity that is already suspended by its menu must not be resumed when the instructions are closed.
        _suspendedForInstructions = _currentDigitalActivity is { IsDeleted: false, IsExiting: false, IsSuspended: false } ? _currentDigitalActivity : null;
        _suspendedForInstructions?.Suspend();
    }

    private void ResumeAfterInstructions()
    {
        if (_suspendedForInstructions is { IsDeleted: false, IsSuspended: true } activity)
            activity.Resume();
        // The reference would keep the finished activity and its assets in memory.
        _suspendedForInstructions = null;
    }
}
