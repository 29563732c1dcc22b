/*
 * Keeps the story progress of a signed-in player as a list with one record per pair of thread and
 * point. Initialise must run first: it fills the list with the unsent changes and then starts the
 * account records, which get TakeOver as the callback that puts records into the same list. Each
 * later change goes into the list and is then handed on to be saved.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Velmont.Wrenfold.World.API.Models.Shared;

namespace Client.Account;

/// <summary>Stores the player's story progress on the backend.</summary>
public sealed class StoryThreadStore : IStoryThreadStore
{
    private const string StorePath = "StoryThreads";

    /// <summary>
    /// The key joins the same two ids that IsSamePoint compares, so both must change together.
    /// Merging keeps the higher state: a stored 3 and a changed 2 give 3.
    /// </summary>
    private static readonly RecordMerger<StoryThread> Merger = new(static point => $"{point.StoryThreadId} {point.StoryPointId}")
    {
        Chosen = nameof(StoryThread.State),
        Progress = nameof(StoryThread.State),
        AddProgress = static (_, stored, changed, _) => Math.Max(stored, changed),
    };

    private readonly AccountRecords<StoryThread> _records;

    internal StoryThreadStore(Outbox outbox) => _records = new AccountRecords<StoryThread>(outbox, StorePath, Merger, TakeOver);

    public List<StoryThread> StoryThreads { get; private set; } = [];

    public IEnumerator Initialise()
    {
        StoryThreads = _records.Unsent;
        return _records.Begin();
    }

    /// <summary>
    /// An equal state still passes the check below and is saved again.
    /// </summary>
    public void StoryPointChanged(StoryThread storyThread)
    {
        // If the world started without the saved progress, it may repeat a story point that was finished long ago.
        if (_records.IsLate && Find(StoryThreads, storyThread) is { } known && known.State > storyThread.State)
            return;
        Put(StoryThreads, storyThread);
        _records.Save(storyThread);
    }

    /// <summary>
    /// Replaces the whole record in place, or appends it if the pair is new, which keeps pairs
    /// unique.
    /// </summary>
    internal static void Put(List<StoryThread> threads, StoryThread storyThread)
    {
        var index = threads.FindIndex(known => IsSamePoint(known, storyThread));
        if (index < 0)
            threads.Add(storyThread);
        else
            threads[index] = storyThread;
    }

    private static StoryThread? Find(List<StoryThread> threads, StoryThread point) => threads.Find(known => IsSamePoint(known, point));

    private static bool IsSamePoint(StoryThread one, StoryThread other) =>
        one.StoryThreadId == other.StoryThreadId && one.StoryPointId == other.StoryPointId;

    private void TakeOver(List<StoryThread> threads) => threads.ForEach(thread => Put(StoryThreads, thread));
}
