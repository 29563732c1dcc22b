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

    /// <summary>The last change of each record, by key. It stays here after it was sent, because it holds what this program and the backend know.</summary>
    private readonly Dictionary<string, UnsentChange> _records = [];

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
        foreach (var record in records)
        {
            var last = Find(_merger.KeyOf(record));
            var stored = RecordJson.Write(record);
            if (!_haveLoaded)
                last.Body = last.Base = stored;
            _merger.Confirm(last, stored);
            last.Stored = stored;
            last.Sent = [];
        }

        if (_haveLoaded)
            return;
        _haveLoaded = true;
        MergeHeldChanges();
        List<T> loaded = [.. records, .. _outbox.Unsent<T>(_url)];
        if (loaded.Count > 0)
            _updated(loaded);
    }

    public void NoteBase(UnsentChange change, UnsentChange? replaced)
    {
        change.IsHeld = !_haveLoaded;
        change.IsUnmerged = !_haveLoaded;
        var last = _haveLoaded ? Find(change.Key!) : replaced;
        if (change.File != null)
        {
            change.Base = last?.Body ?? UnsentChange.NoRecord;
            return;
        }

        change.Base = last?.Base ?? UnsentChange.NoRecord;
        change.Stored = last?.Stored;
        change.Sent = last?.Sent ?? [];
        if (_haveLoaded)
            _records[change.Key!] = change;
    }

    public string Prepare(UnsentChange change)
    {
        var before = change.Body;
        _merger.Follow(change);
        if (change.Body != before)
            _updated([RecordJson.Read<T>(change.Body!)!]);
        var posted = _merger.Apply(change.Stored!, change.Stored!, change);
        change.Sent = [.. change.Sent, posted];
        return posted;
    }

    public void Accept(UnsentChange change, string posted)
    {
        var last = Find(change.Key!);
        last.Base = change.Body;
        last.Stored = posted;
        last.Sent = [];
    }

    public void Reject(UnsentChange change)
    {
        // The same record may have been posted before, and may have arrived then.
        var last = Find(change.Key!);
        last.Sent = [.. last.Sent.SkipLast(1)];
    }

    private static bool IsRecent(DateTime time) => (Clock.UtcNow - time).Duration() < CurrentTime;

    /// <summary>Returns the last change of a record. For a new record, its values say that there is none yet.</summary>
    private UnsentChange Find(string key)
    {
        if (!_records.TryGetValue(key, out var last))
            _records[key] = last = new UnsentChange { Body = UnsentChange.NoRecord, Base = UnsentChange.NoRecord, Stored = UnsentChange.NoRecord };
        return last;
    }

    /// <summary>Merges the changes of earlier sessions, and those made before the records had loaded, with the records.</summary>
    private void MergeHeldChanges()
    {
        var held = _outbox.ChangesOf(_url);
        held.FindAll(static change => change.Body != null).ForEach(MergeHeldChange);
        held.FindAll(static change => change.File != null).ForEach(ReleaseFile);
        if (held.Count > 0)
            _outbox.SaveNow();
    }

    /// <summary>Bases a change on the backend's record. It also takes over the one before it, if another program has ended without sending that.</summary>
    private void MergeHeldChange(UnsentChange change)
    {
        var last = Find(change.Key!);
        try
        {
            _merger.Confirm(change, last.Stored!);
            change.Body = _merger.Apply(last.Body!, last.Stored!, change);
        }
        catch (JsonException)
        {
            // A damaged change is not sent, but stays in the file. Unsent reports it.
            return;
        }

        NoteBase(change, null);
        // This writes the file, which must contain the progress of both if the program is killed.
        _outbox.Settle(last, null);
        if (change.Body == change.Stored)
            _outbox.Settle(change, null);
    }

    /// <summary>Lets a file of an earlier session be sent if the record still is as the file shows it.</summary>
    private void ReleaseFile(UnsentChange file)
    {
        file.IsHeld = false;
        if (file.Base != Find(file.Key!).Body)
            _outbox.Settle(file, null);
    }
}
