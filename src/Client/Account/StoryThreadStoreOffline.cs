/*
 * Holds story progress in a list that is never saved. Initialise empties it, and changes go
 * through StoryThreadStore.Put, so the rule of one record per pair holds here too.
 */
using System.Collections;
using System.Collections.Generic;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>Keeps a guest's story progress in memory.</summary>
public sealed class StoryThreadStoreOffline : IStoryThreadStore
{
    public List<StoryThread> StoryThreads { get; private set; } = [];

    public IEnumerator Initialise()
    {
        StoryThreads = [];
        yield break;
    }

    public void StoryPointChanged(StoryThread storyThread) => StoryThreadStore.Put(StoryThreads, storyThread);
}
