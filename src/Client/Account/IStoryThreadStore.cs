using System.Collections;
using System.Collections.Generic;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>How far the child has come in the stories of the world.</summary>
public interface IStoryThreadStore
{
    /// <summary>A routine that loads it.</summary>
    IEnumerator Initialise();

    void StoryPointChanged(StoryThread storyThread);

    /// <summary>One entry for each story point that was ever reached.</summary>
    List<StoryThread> StoryThreads { get; }
}
