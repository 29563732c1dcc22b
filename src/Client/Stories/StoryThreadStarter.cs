using System;
using System.Collections.Generic;
using Tech.General;
using Velmont.Wrenfold.Shared.World;

namespace Client.Stories;

/// <summary>Restores the saved story states and starts the threads that are in progress.</summary>
public static class StoryThreadStarter
{
    /// <summary>The story with which a new player begins, not the stock dialogues of <see cref="DefaultThreads"/>.</summary>
    public static StoryThread DefaultStoryThread => StoryThreads.Instance.StartActivityZindleTest;

    public static void Start(List<StoryThread> storyThreads, IEnumerable<SerializedStoryState>? serializedStoryStates)
    {
        RestoreStates(storyThreads, serializedStoryStates);
        var active = storyThreads.FindAll(static thread => thread.IsActive);
        foreach (var thread in active)
            thread.Start();
        if (active.Count == 0 && DefaultStoryThread.State != StoryState.Finished)
            StartDefaultStoryThread();
    }

    /// <summary>Applies the saved states, which may be in any order. Those of points that no longer exist are skipped.</summary>
    public static void RestoreStates(List<StoryThread> storyThreads, IEnumerable<SerializedStoryState>? serializedStoryStates)
    {
        var restored = new List<(StoryThread Thread, StoryPoint Point)>();
        foreach (var saved in serializedStoryStates ?? [])
        {
            var thread = storyThreads.Find(known => known.StoryThreadId == saved.StoryThreadID);
            var point = thread?.StoryPoints.Find(known => known.StoryPointId == saved.StoryPointID);
            if (point == null || saved.State is not (StoryState.Current or StoryState.Finished))
                continue;
            restored.Add((thread!, point));
            TryRestore(point, () => point.Initialize(saved.State));
        }

        // A second pass, so that an outdated "Current" record of an earlier point cannot move the story back.
        foreach (var (thread, point) in restored)
            TryRestore(point, () => thread.FinishAllBefore(point));
    }

    public static void StartDefaultStoryThread() => DefaultStoryThread.Start();

    /// <summary>Restores one record. A listener that throws must not keep the other records from being restored.</summary>
    private static void TryRestore(StoryPoint point, Action restore)
    {
        try
        {
            restore();
        }
        catch (Exception error)
        {
            Log.Error("Could not restore the story point {0}: {1}", point, error);
        }
    }
}
