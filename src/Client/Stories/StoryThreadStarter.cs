using System.Collections.Generic;
using Velmont.Wrenfold.Shared.World;

namespace Client.Stories;

/// <summary>Lets the stories go on where the child left them.</summary>
public static class StoryThreadStarter
{
    /// <summary>The story that a new child begins with; not the small talk of <see cref="DefaultThreads"/>.</summary>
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

    /// <summary>Takes the saved states in any order, and passes over those of points that no longer exist.</summary>
    public static void RestoreStates(List<StoryThread> storyThreads, IEnumerable<SerializedStoryState>? serializedStoryStates)
    {
        var restored = new List<(StoryThread Thread, StoryPoint Point)>();
        foreach (var saved in serializedStoryStates ?? [])
        {
            var thread = storyThreads.Find(known => known.StoryThreadId == saved.StoryThreadID);
            var point = thread?.StoryPoints.Find(known => known.StoryPointId == saved.StoryPointID);
            if (point == null || saved.State is not (StoryState.Current or StoryState.Finished))
                continue;
            point.Initialize(saved.State);
            restored.Add((thread!, point));
        }

        // Only now: a point whose end never reached the backend must not bring the story back to itself.
        foreach (var (thread, point) in restored)
            thread.FinishAllBefore(point);
    }

    public static void StartDefaultStoryThread() => DefaultStoryThread.Start();
}
