/*
 * Connects the running stories with the account's store in both directions. Initialize reads the
 * saved states and starts the stories from them, while a handler on each story point writes later
 * changes back. The store must be loaded before, because its list is read only once here.
 */
using System.Collections.Generic;
using Client.Stories;
using StoryRecord = Velmont.Wrenfold.World.API.Models.Shared.StoryThread;

namespace Client.Account;

/// <summary>Restores the stories from the account, and saves each change to them.</summary>
public sealed class StoryThreadSync
{
    public static StoryThreadSync? Instance { get; private set; }

    private static IStoryThreadStore Store => Pellora.WorldService!.StoryThreads;

    public static void Initialize()
    {
        Instance = new StoryThreadSync();
        // The argument is evaluated first, so the handlers are already attached when the stories
        // start.
        StoryThreadStarter.Start(StoryThreads.Instance.All, Instance.GetStoryStates());
    }

    /// <summary>Returns the saved story states, and starts saving changes.</summary>
    public List<SerializedStoryState> GetStoryStates()
    {
        foreach (var thread in StoryThreads.Instance.All.FindAll(static thread => !thread.IsDefaultActorThread))
        {
            foreach (var point in thread.StoryPoints)
            {
                // Removing the handler first keeps a repeated call on this instance from saving
                // each change twice.
                point.SyncStateChanged -= StoryPointChanged;
                point.SyncStateChanged += StoryPointChanged;
            }
        }

        return Store.StoryThreads.ConvertAll(static saved => new SerializedStoryState(saved.StoryThreadId, saved.StoryPointId, saved.State));
    }

    /// <summary>
    /// The point must already belong to a thread, whose id forms half of the record's key.
    /// </summary>
    public void StoryPointChanged(StoryPoint storyPoint) => Store.StoryPointChanged(new StoryRecord
    {
        StoryThreadId = storyPoint.StoryThread!.StoryThreadId,
        StoryPointId = storyPoint.StoryPointId,
        State = storyPoint.State,
    });
}
