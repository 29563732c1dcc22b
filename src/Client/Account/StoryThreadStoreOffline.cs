using System.Collections;
using System.Collections.Generic;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>The stories of a guest.</summary>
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
