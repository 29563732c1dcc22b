using System;
using Client.Entities.ActivityLauncher;

namespace Client.Activities;

/// <summary>Holds the current activity, and raises events about its progress. No instance exists before <see cref="Initialize"/>.</summary>
public sealed class ActivityManager
{
    /// <summary>Raised when an activity in the world begins to load.</summary>
    public event Action<ActivitySequence>? ActivityPreStarted;

    /// <summary>Raised when an activity in the world is about to run.</summary>
    public event Action<ActivitySequence>? ActivityStarted;

    /// <summary>Raised before each run of a main loop, also after a restart.</summary>
    public event Action<ActivityMainLoop>? ActivityMainLoopStarted;

    /// <summary>Raised with the old main loop before a restart replaces it.</summary>
    public event Action<ActivityMainLoop>? ActivityMainLoopRestarting;

    /// <summary>Raised with the new main loop once a restart has loaded it.</summary>
    public event Action<ActivityMainLoop>? ActivityMainLoopRestarted;

    /// <summary>Raised when a run in the world has been celebrated, or as soon as an activity is told to quit. Not used at present.</summary>
    public event Action<ActivitySequence>? ActivityMainLoopRunFinished;

    /// <summary>Raised when an activity in the world that had started has left the screen.</summary>
    public event Action<ActivitySequence>? ActivityFinished;

    /// <summary>Raised when a game shows its next round.</summary>
    public event Action? NextRoundVisible;

    /// <summary>Raised when the child taps a pelican to hear its word again. Not used at present.</summary>
    public event Action? ManualVocalisation;

    public static ActivityManager? Instance { get; private set; }

    /// <summary>Whether the events are raised. Not used at present, so they always are.</summary>
    public static bool Enabled { get; set; } = true;

    public ActivitySequence? Current { get; internal set; }

    private static ActivityManager? EnabledInstance => Enabled ? Instance : null;

    /// <summary>Replaces the instance by a new one, which has no event handlers yet.</summary>
    public static void Initialize() => Instance = new ActivityManager();

    public static void FireActivityPreStarted(ActivitySequence activity) => FireInWorld(EnabledInstance?.ActivityPreStarted, activity);

    public static void FireActivityStarted(ActivitySequence activity) => FireInWorld(EnabledInstance?.ActivityStarted, activity);

    public static void FireActivityMainLoopStarted(ActivityMainLoop activity) => EnabledInstance?.ActivityMainLoopStarted?.Invoke(activity);

    public static void FireActivityMainLoopRestarting(ActivityMainLoop activity) => EnabledInstance?.ActivityMainLoopRestarting?.Invoke(activity);

    public static void FireActivityMainLoopRestarted(ActivityMainLoop activity) => EnabledInstance?.ActivityMainLoopRestarted?.Invoke(activity);

    public static void FireActivityMainLoopRunFinished(ActivitySequence sequence) => EnabledInstance?.ActivityMainLoopRunFinished?.Invoke(sequence);

    public static void FireActivityFinished(ActivitySequence activity) => FireInWorld(EnabledInstance?.ActivityFinished, activity);

    public static void FireNextRoundVisible() => EnabledInstance?.NextRoundVisible?.Invoke();

    public static void FireManualVocalisation() => EnabledInstance?.ManualVocalisation?.Invoke();

    private static void FireInWorld(Action<ActivitySequence>? handlers, ActivitySequence activity)
    {
        if (!activity.IsTeacherPlatformActivity)
            handlers?.Invoke(activity);
    }
}
