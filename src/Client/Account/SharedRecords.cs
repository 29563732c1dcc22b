using System;
using System.Collections.Generic;
using System.Linq;
using System.Threading.Tasks;
using GameEngine;
using Newtonsoft.Json;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>The account's records of one path, which other programs can change too. Each change is merged with what they have done.</summary>
internal sealed class SharedRecords<T> : ISharedRecords where T : class, new()
{
    /// <summary>The time for which read records count as current, so that several changes in a row need only one more request.</summary>
    private static readonly TimeSpan CurrentTime = TimeSpan.FromSeconds(1);

    private readonly Outbox _outbox;
    private readonly string _url;
    private readonly RecordMerger<T> _merger;
    private readonly Func<Task<APIResultModel<List<T>>>> _request;
    private readonly Action<List<T>> _updated;

    /// <summary>The records as this program knows them without its unsent changes, by key. Of later changes by others, it takes over only progress.</summary>
    private readonly Dictionary<string, string> _known = [];

    /// <summary>The records that the backend held when they were last read, or has accepted since.</summary>
    private Dictionary<string, string> _stored = [];

    private Task<APIResultModel<List<T>>>? _reading;
    private DateTime _requestedAt;
    private DateTime _readAt;
    private bool _isLineSlow;
    private bool _haveLoaded;

    /// <param name="outbox">The signed-in user's outbox.</param>
    /// <param name="url">The path to which the records are posted.</param>
    /// <param name="merger">Merges this program's changes with those made elsewhere.</param>
    /// <param name="request">Sends the request that reads all records of the path.</param>
    /// <param name="updated">
    /// Receives all records when they have loaded, and later those with progress from elsewhere. Of several with the same key, the last one is valid.
    /// </param>
    public SharedRecords(Outbox outbox, string url, RecordMerger<T> merger, Func<Task<APIResultModel<List<T>>>> request, Action<List<T>> updated)
    {
        _outbox = outbox;
        _url = url;
        _merger = merger;
        _request = request;
        _updated = updated;
        outbox.Share(url, this);
    }

    public bool AreCurrent => IsRecent(_readAt);

    public Task Read()
    {
        _requestedAt = Clock.UtcNow;
        return _reading = _request();
    }

    public bool FinishReading()
    {
        if (_reading is not { IsCompletedSuccessfully: true, Result: { Success: true, Result: { } records } })
            return false;
        Take(records);
        // The records can be as old as the request, if the backend has stalled or the computer has slept.
        var isOld = !IsRecent(_requestedAt);
        // On a slow line, those of the next request would be as old, so they count.
        _readAt = isOld && _isLineSlow ? Clock.UtcNow : _requestedAt;
        _isLineSlow = isOld;
        return AreCurrent;
    }

    /// <summary>Takes over all records of the path as the backend holds them now.</summary>
    public void Take(List<T> records)
    {
        _stored = [];
        foreach (var record in records)
            _stored[_merger.KeyOf(record)] = RecordJson.Write(record);
        if (_haveLoaded)
        {
            FollowProgress();
            return;
        }

        MergeHeldChanges();
        _haveLoaded = true;
        List<T> loaded = [.. records, .. _outbox.Unsent<T>(_url)];
        if (loaded.Count > 0)
            _updated(loaded);
    }

    public void NoteBase(UnsentChange change, UnsentChange? replaced)
    {
        change.IsHeld = !_haveLoaded;
        change.IsUnmerged = !_haveLoaded;
        if (change.File != null)
        {
            change.Base = FindLatest(change.Key!);
            return;
        }

        change.Base = _haveLoaded ? Find(change.Key!) : replaced?.Base ?? UnsentChange.NoRecord;
        change.Stored = _haveLoaded ? _stored.GetValueOrDefault(change.Key!) : replaced?.Stored;
        change.Sent = replaced?.Sent ?? [];
    }

    public string Prepare(UnsentChange change)
    {
        // The change may have been made after the records were read.
        FollowProgress(change);
        var stored = _stored.GetValueOrDefault(change.Key!, UnsentChange.NoRecord);
        var record = _merger.Apply(stored, stored, change, isNewest: true);
        change.Sent = [.. change.Sent, record];
        return record;
    }

    public void Accept(UnsentChange change, string posted)
    {
        _stored[change.Key!] = posted;
        _known[change.Key!] = change.Body!;
        if (FindUnsent(change.Key!) is not { } present)
            return;
        present.Base = change.Body;
        present.Stored = posted;
        present.Sent = [];
    }

    public void Reject(UnsentChange change)
    {
        // The same record may have been posted before, and may have arrived then.
        if (FindUnsent(change.Key!) is { } present)
            present.Sent = [.. present.Sent.SkipLast(1)];
    }

    private static bool IsRecent(DateTime time) => (Clock.UtcNow - time).Duration() < CurrentTime;

    /// <summary>Returns a record as this program knew it before its unsent change.</summary>
    private string Find(string key) => _known.GetValueOrDefault(key, UnsentChange.NoRecord);

    /// <summary>Returns a record as this program knows it now.</summary>
    private string FindLatest(string key) => FindUnsent(key)?.Body ?? Find(key);

    /// <summary>Returns the change of a record that has still to be sent; null if there is none.</summary>
    private UnsentChange? FindUnsent(string key) => _outbox.ChangesOf(_url).Find(change => change.Key == key && change is { Body: not null, IsHeld: false });

    /// <summary>Merges the changes of earlier sessions, and those made before the records had loaded, with the records.</summary>
    private void MergeHeldChanges()
    {
        foreach (var (key, stored) in _stored)
            _known[key] = stored;
        var held = _outbox.ChangesOf(_url);
        foreach (var changes in held.Where(static change => change.Body != null).GroupBy(static change => change.Key!))
            MergeHeldChanges(changes, _stored.GetValueOrDefault(changes.Key, UnsentChange.NoRecord));
        foreach (var file in held.Where(static change => change.File != null))
            ReleaseFile(file);
        if (held.Count > 0)
            _outbox.SaveNow();
    }

    /// <summary>Replaces the changes of one record by a single one, which is based on the backend's record.</summary>
    /// <remarks>There can be several, because several programs can have ended before they could send theirs.</remarks>
    private void MergeHeldChanges(IEnumerable<UnsentChange> changes, string stored)
    {
        var record = stored;
        var merged = new List<UnsentChange>();
        foreach (var change in changes)
        {
            try
            {
                record = _merger.Apply(record, stored, change, change.IsUnmerged);
                merged.Add(change);
            }
            catch (JsonException)
            {
                // A damaged change is not sent, but stays in the file. Unsent reports it.
            }
        }

        if (merged.Count == 0)
            return;
        var newest = merged[^1];
        newest.Body = record;
        newest.Base = stored;
        newest.Stored = stored;
        newest.Sent = [];
        newest.IsHeld = false;
        newest.IsUnmerged = false;
        // The others are removed last, because that writes the file, which must contain their progress if the program is killed.
        if (record != stored)
            merged.Remove(newest);
        merged.ForEach(change => _outbox.Settle(change, null));
    }

    /// <summary>Lets a file of an earlier session be sent if the record still is as the file shows it.</summary>
    private void ReleaseFile(UnsentChange file)
    {
        file.IsHeld = false;
        if (file.Base != FindLatest(file.Key!))
            _outbox.Settle(file, null);
    }

    /// <summary>Adds the progress that others have made to the unsent changes, now that the backend's records are known.</summary>
    private void FollowProgress()
    {
        foreach (var change in _outbox.ChangesOf(_url).Where(static change => change is { Body: not null, IsHeld: false }))
        {
            FollowProgress(change);
            change.Stored = _stored.GetValueOrDefault(change.Key!);
            change.Sent = [];
        }
    }

    private void FollowProgress(UnsentChange change)
    {
        if (!_stored.TryGetValue(change.Key!, out var stored))
            return;
        var before = change.Body;
        _merger.Follow(change, stored);
        _known[change.Key!] = change.Base!;
        if (change.Body != before)
            _updated([RecordJson.Read<T>(change.Body!)!]);
    }
}
