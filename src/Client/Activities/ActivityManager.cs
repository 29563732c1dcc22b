using System;
using Client.Entities.ActivityLauncher;

namespace Client.Activities;

/// <summary>Knows which activity runs, and tells how it goes. There is no manager before a runtime has made one.</summary>
public sealed class ActivityManager
{
    /// <summary>An activity in the world begins to load.</summary>
    public event Action<ActivitySequence>? ActivityPreStarted;

    /// <summary>An activity in the world is about to run.</summary>
    public event Action<ActivitySequence>? ActivityStarted;

    /// <summary>Also after each restart.</summary>
    public event Action<ActivityMainLoop>? ActivityMainLoopStarted;

    /// <summary>With the old main loop.</summary>
    public event Action<ActivityMainLoop>? ActivityMainLoopRestarting;

    /// <summary>With the new one.</summary>
    public event Action<ActivityMainLoop>? ActivityMainLoopRestarted;

    public event Action<ActivitySequence>? ActivityMainLoopRunFinished;

    /// <summary>An activity in the world that had started has left the screen.</summary>
    public event Action<ActivitySequence>? ActivityFinished;

    public event Action? NextRoundVisible;

    /// <summary>The child asked to hear the word again.</summary>
    public event Action? ManualVocalisation;

    public static ActivityManager? Instance { get; private set; }

    /// <summary>Whether anybody is told.</summary>
    public static bool Enabled { get; set; } = true;

    public ActivitySequence? Current { get; internal set; }

    private static ActivityManager? Listened => Enabled ? Instance : null;

    /// <summary>Makes a new manager, to which nobody listens yet.</summary>
    public static void Initialize() => Instance = new ActivityManager();

    public static void FireActivityPreStarted(ActivitySequence activity) => FireInWorld(Listened?.ActivityPreStarted, activity);

    public static void FireActivityStarted(ActivitySequence activity) => FireInWorld(Listened?.ActivityStarted, activity);

    public static void FireActivityMainLoopStarted(ActivityMainLoop activity) => Listened?.ActivityMainLoopStarted?.Invoke(activity);

    public static void FireActivityMainLoopRestarting(ActivityMainLoop activity) => Listened?.ActivityMainLoopRestarting?.Invoke(activity);

    public static void FireActivityMainLoopRestarted(ActivityMainLoop activity) => Listened?.ActivityMainLoopRestarted?.Invoke(activity);

    public static void FireActivityMainLoopRunFinished(ActivitySequence sequence) => Listened?.ActivityMainLoopRunFinished?.Invoke(sequence);

    public static void FireActivityFinished(ActivitySequence activity) => FireInWorld(Listened?.ActivityFinished, activity);

    public static void FireNextRoundVisible() => Listened?.NextRoundVisible?.Invoke();

    public static void FireManualVocalisation() => Listened?.ManualVocalisation?.Invoke();

    private static void FireInWorld(Action<ActivitySequence>? handlers, ActivitySequence activity)
    {
        if (!activity.IsTeacherPlatformActivity)
            handlers?.Invoke(activity);
    }
}
