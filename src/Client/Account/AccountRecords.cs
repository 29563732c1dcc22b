using System;
using System.Collections;
using System.Collections.Generic;

namespace Client.Account;

/// <summary>A list of the account's records, to which a store posts its changes.</summary>
/// <remarks>Until the list has loaded, changes stay on this machine, so that they can neither replace the account's records nor be lost.</remarks>
internal sealed class AccountRecords<T> where T : class
{
    private readonly Outbox _outbox;
    private readonly string _url;
    private readonly RecordMerger<T> _merger;
    private readonly FirstLoad _load;

    /// <param name="outbox">The signed-in user's outbox.</param>
    /// <param name="url">The path from which the list is loaded, and to which its records are posted.</param>
    /// <param name="merger">Merges the unsent changes of earlier sessions with the list.</param>
    /// <param name="loaded">Receives the list. It must merge and save the changes that were made before.</param>
    public AccountRecords(Outbox outbox, string url, RecordMerger<T> merger, Action<List<T>> loaded)
    {
        _outbox = outbox;
        _url = url;
        _merger = merger;
        _load = FirstLoad.Of<List<T>>(outbox, () => outbox.Client.Get<List<T>>(url), records =>
        {
            loaded(outbox.Merge(url, records, merger));
            outbox.ForgetUnmerged(url);
        });
    }

    /// <inheritdoc cref="FirstLoad.IsLate"/>
    public bool IsLate => _load.IsLate;

    /// <summary>The changes that must still be merged with the list, including those of earlier sessions that ended before it had loaded.</summary>
    public List<T> Unmerged => _outbox.Unmerged<T>(_url);

    /// <inheritdoc cref="FirstLoad.Begin"/>
    public IEnumerator Begin() => _load.Begin();

    /// <inheritdoc cref="FirstLoad.WhenLoadedLate"/>
    public void WhenLoadedLate(Action loaded) => _load.WhenLoadedLate(loaded);

    /// <summary>Posts a record. Until the list has loaded, it only keeps the record on this machine, to be merged with the list.</summary>
    /// <param name="record">The record as it is now. Later changes to the object are not sent.</param>
    /// <param name="delay">A pause in milliseconds, during which a newer record can replace this one.</param>
    public void Save(T record, int delay = 0)
    {
        var key = _merger.KeyOf(record);
        if (_load.IsDone)
            _outbox.Post<object>(_url, record, key, delay);
        else
            _outbox.KeepUnmerged(_url, record, key);
    }
}
