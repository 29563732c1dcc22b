using System;
using System.Collections.Generic;

namespace Client.Stories;

/// <summary>All stories of the world. Each start or restart of the World edition creates them again, and then restores the saved states.</summary>
public sealed class StoryThreads
{
    private static StoryThreads? _instance;

    private StoryThreads() => All = [StartActivityZindleTest, DefaultThreads];

    /// <summary>Not used at present.</summary>
    public event Action<StoryThread>? StoryThreadStarted;

    /// <summary>Not used at present.</summary>
    public event Action<StoryThread>? StoryThreadFinished;

    public event Action<StoryPoint>? StoryPointStateChanged;

    public static StoryThreads Instance => _instance ??= new StoryThreads();

    public StartActivityZindleTest StartActivityZindleTest { get; } = new();

    public DefaultThreads DefaultThreads { get; } = new();

    public List<StoryThread> All { get; }

    public static void Initialize() => _instance = new StoryThreads();

    public static void FireStoryThreadStarted(StoryThread thread) => Instance.StoryThreadStarted?.Invoke(thread);

    public static void FireStoryThreadFinished(StoryThread thread) => Instance.StoryThreadFinished?.Invoke(thread);

    public static void FireStoryPointStateChanged(StoryPoint point) => Instance.StoryPointStateChanged?.Invoke(point);
}
