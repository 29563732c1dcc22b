using System;
using System.Collections;
using System.Collections.Generic;
using System.Threading.Tasks;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>A list of the account's records, to which a store posts its changes.</summary>
/// <remarks>Until the list has loaded, changes stay on this machine, so that they can neither replace the account's records nor be lost.</remarks>
internal sealed class AccountRecords<T> where T : class, new()
{
    private readonly Outbox _outbox;
    private readonly string _url;
    private readonly RecordMerger<T> _merger;
    private readonly FirstLoad _load;

    /// <param name="outbox">The signed-in user's outbox.</param>
    /// <param name="url">The path from which the list is loaded, and to which its records are posted.</param>
    /// <param name="merger">Merges this program's changes with those made elsewhere.</param>
    /// <param name="updated"><inheritdoc cref="SharedRecords{T}" path="/param[@name='updated']"/></param>
    public AccountRecords(Outbox outbox, string url, RecordMerger<T> merger, Action<List<T>> updated)
    {
        _outbox = outbox;
        _url = url;
        _merger = merger;
        var records = new SharedRecords<T>(outbox, url, merger, Request, updated);
        _load = FirstLoad.Of<List<T>>(outbox, Request, records.Take);

        Task<APIResultModel<List<T>>> Request() => outbox.Client.Get<List<T>>(url);
    }

    /// <inheritdoc cref="FirstLoad.IsLate"/>
    public bool IsLate => _load.IsLate;

    /// <summary>The changes that the backend has not accepted yet, including those of earlier sessions.</summary>
    public List<T> Unsent => _outbox.Unsent<T>(_url);

    /// <inheritdoc cref="FirstLoad.Begin"/>
    public IEnumerator Begin() => _load.Begin();

    /// <inheritdoc cref="FirstLoad.WhenLoadedLate"/>
    public void WhenLoadedLate(Action loaded) => _load.WhenLoadedLate(loaded);

    /// <summary>Posts a record. Until the list has loaded, it only keeps the record on this machine, to be merged with the list.</summary>
    /// <param name="record">The record as it is now. Later changes to the object are not sent.</param>
    /// <param name="delay">A pause in milliseconds, during which a newer record can replace this one.</param>
    public void Save(T record, int delay = 0) => _outbox.Post<object>(_url, record, _merger.KeyOf(record), delay);
}
