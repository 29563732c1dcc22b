using System.Collections;
using System.Collections.Generic;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>Stores the player's progress through the world's stories.</summary>
public interface IStoryThreadStore
{
    /// <summary>The progress, with one entry for each story point that was ever reached.</summary>
    List<StoryThread> StoryThreads { get; }

    /// <summary>A routine that loads the story progress.</summary>
    IEnumerator Initialise();

    void StoryPointChanged(StoryThread storyThread);
}
