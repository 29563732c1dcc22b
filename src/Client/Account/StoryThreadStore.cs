using System.Collections;
using System.Collections.Generic;
using Tech.Pellora;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>Stores the player's story progress on the backend.</summary>
public sealed class StoryThreadStore : IStoryThreadStore
{
    private const string StorePath = "StoryThreads";

    private readonly SecuredHttpClient _client;
    private readonly FirstLoad<List<StoryThread>> _load;

    public StoryThreadStore(SecuredHttpClient client)
    {
        _client = client;
        _load = new FirstLoad<List<StoryThread>>(() => _client.Get<List<StoryThread>>(StorePath), Loaded);
    }

    public List<StoryThread> StoryThreads { get; private set; } = [];

    public IEnumerator Initialise() => _load.Begin();

    public void StoryPointChanged(StoryThread storyThread)
    {
        // If the world started without the saved progress, it may repeat a story point that was finished long ago.
        if (_load.IsLate && Find(StoryThreads, storyThread) is { } known && known.State > storyThread.State)
            return;
        Put(StoryThreads, storyThread);
        if (_load.IsDone)
            _client.Post<object>(StorePath, storyThread).AsFuture();
    }

    internal static void Put(List<StoryThread> threads, StoryThread storyThread)
    {
        var index = Find(threads, storyThread) is { } known ? threads.IndexOf(known) : -1;
        if (index < 0)
            threads.Add(storyThread);
        else
            threads[index] = storyThread;
    }

    internal void Close() => _load.Close();

    private static StoryThread? Find(List<StoryThread> threads, StoryThread point) =>
        threads.Find(known => known.StoryThreadId == point.StoryThreadId && known.StoryPointId == point.StoryPointId);

    private void Loaded(List<StoryThread> threads)
    {
        var earlyPoints = StoryThreads;
        StoryThreads = threads;
        foreach (var point in earlyPoints)
        {
            if (Find(StoryThreads, point) is not { } known || known.State < point.State)
                StoryPointChanged(point);
        }
    }
}
