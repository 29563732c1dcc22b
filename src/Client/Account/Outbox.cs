using System;
using System.Collections.Generic;
using System.Linq;
using System.Security.Cryptography;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using GameEngine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Tech.Flow;
using Tech.General;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>
/// Keeps the signed-in user's changes until the backend has accepted or refused them. What has no answer when the program ends stays on this machine, and
/// is sent when the same user signs in again.
/// </summary>
/// <remarks>Everything that works for the account in the background depends on its outbox, and ends with it.</remarks>
internal sealed class Outbox : Transient
{
    /// <summary>The longest wait for the backend when the program quits or the user signs out.</summary>
    private static readonly TimeSpan FlushTimeout = TimeSpan.FromSeconds(0.7);

    private readonly PrivateFile _file;
    private readonly List<UnsentChange> _changes = [];
    private readonly List<Delivery> _deliveries = [];

    /// <summary>The records that other programs can change too, by path.</summary>
    private readonly Dictionary<string, ISharedRecords> _shared = [];

    /// <param name="client">The client of the signed-in user.</param>
    /// <param name="service">The name of the service, because one user can have an account for each edition.</param>
    public Outbox(SecuredHttpClient client, string service) : base("outbox")
    {
        Client = client;
        _file = PrivateFile.Open("unsent", $"{service}-{FileNameOf(client.GetUserId() ?? "")}");
        foreach (var change in _file.Read().SelectMany(ReadChanges))
            AddFromEarlierSession(change);
        // Takes over the changes that ended programs have left behind, so that their files can be deleted.
        if (_changes.Count > 0)
            Save();
        Deleted += _ => _file.Flush();
    }

    public SecuredHttpClient Client { get; }

    /// <summary>Begins to send. Call it when the account has loaded, so that the stores can first merge earlier unsent changes into what they load.</summary>
    public void Start()
    {
        // Unlike a coroutine, a service continues after an exception, such as one from a screen that is told of new coins.
        NewService().Tick += AdvanceDeliveries;
    }

    /// <summary>Posts a record, and keeps it until the backend has accepted or refused it.</summary>
    /// <param name="url">The path below the service.</param>
    /// <param name="record">The record as it is now. Later changes to the object are not sent.</param>
    /// <param name="key">Identifies the record. Of several with the same key, only the newest is sent. Null sends every record.</param>
    /// <param name="delay">A pause in milliseconds, during which a newer record can replace this one.</param>
    /// <returns>The final answer. It has no value if a newer record has replaced this one.</returns>
    public Future<APIResultModel<T>> Post<T>(string url, object? record, string? key, int delay = 0) => Add<T>(new UnsentChange
    {
        Url = url,
        Body = RecordJson.Write(record),
        Key = key,
        Delay = delay > 0 ? NewTimer(delay) : null,
    });

    /// <summary>Posts a file in place of any earlier one for the same path, and keeps it until the backend has accepted or refused it.</summary>
    public void PostFile(string url, byte[] file) => Add<object>(new UnsentChange { Url = url, File = file, Key = "" });

    /// <summary>Sends a DELETE request for a record, and keeps it until the backend has accepted or refused it.</summary>
    /// <param name="url">The path below the service, with the query that names the record.</param>
    /// <param name="key">The key with which the record is posted; see <see cref="Post"/>.</param>
    public void SendDelete(string url, string key) => Add<object>(new UnsentChange { Url = url, Key = key });

    /// <summary>The records for a path that the backend has not accepted yet, oldest first.</summary>
    public List<T> Unsent<T>(string url)
    {
        var records = new List<T>();
        foreach (var change in _changes.Where(change => change.Url == url && change.Body != null))
        {
            try
            {
                records.Add(RecordJson.Read<T>(change.Body!)!);
            }
            catch (JsonException)
            {
                // The parser's message would quote the user's data here too.
                Log.Error("A change of {0} that was not sent in an earlier session can't be read.", url);
            }
        }

        return records;
    }

    /// <summary>Calls back with the backend's record when it has accepted one that was posted to a path in an earlier session.</summary>
    public void WhenAccepted<T>(string url, Action<T> accepted) where T : class
    {
        foreach (var change in _changes.Where(change => change.Url == url && change.Answered == null))
        {
            var answer = NewFuture<APIResultModel<T>>();
            answer.Deleted += _ =>
            {
                if (answer.Succeeded(out var record))
                    accepted(record);
            };
            change.Answered = reply => Answer(answer, reply);
        }
    }

    /// <summary>Sends the changes without delay and waits briefly for the answers, for use when quitting or signing out.</summary>
    public void Flush()
    {
        // Without a valid token, a request would wait for the frame loop, which stands still here.
        if (Client.Authenticated)
            SendNow();
        Save();
        _file.Flush();
    }

    /// <summary>Makes the changes of a path depend on records that other programs can change too.</summary>
    internal void Share(string url, ISharedRecords records) => _shared[url] = records;

    /// <summary>Returns the shared records to which a change belongs; null if there are none.</summary>
    internal ISharedRecords? FindShared(UnsentChange change) => _shared.GetValueOrDefault(change.RecordUrl);

    /// <summary>Returns the unsent changes of shared records, oldest first.</summary>
    internal List<UnsentChange> ChangesOf(string recordUrl) => _changes.FindAll(change => change.Base != null && change.RecordUrl == recordUrl);

    /// <summary>Returns the next change of a path that can be sent now; null if there is none.</summary>
    /// <param name="path">The path.</param>
    /// <param name="last">The change that comes after all others of the path; null to take the oldest first.</param>
    internal UnsentChange? FindDue(string path, UnsentChange? last)
    {
        var first = last == null ? 0 : _changes.IndexOf(last) + 1;
        for (var i = 0; i < _changes.Count; i++)
        {
            var change = _changes[(first + i) % _changes.Count];
            if (change.Path == path && change.IsDue)
                return change;
        }

        return null;
    }

    /// <summary>Removes a change that has its final answer, and passes the answer on, unless a newer change has replaced it.</summary>
    /// <param name="change">The change.</param>
    /// <param name="reply">The answer; null if the change has become needless.</param>
    internal void Settle(UnsentChange change, APIResultModel<JToken>? reply)
    {
        var isNewest = _changes.Remove(change);
        Save();
        if (isNewest)
            change.Answered?.Invoke(reply);
    }

    /// <summary>Writes the changes to the disk in the background.</summary>
    internal void Save()
    {
        var changes = _changes.ConvertAll(static change => change.Copy());
        _file.Write(() => changes.Count == 0 ? "" : RecordJson.Write(changes));
    }

    /// <summary>Writes the changes to the disk immediately.</summary>
    internal void SaveNow()
    {
        Save();
        _file.Flush();
    }

    private static string FileNameOf(string user) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(user)))[..32];

    /// <summary>Reads the changes of an earlier session, and leaves out those that are damaged.</summary>
    private static List<UnsentChange> ReadChanges(string text)
    {
        var changes = new List<UnsentChange>();
        if (text == "")
            return changes;
        try
        {
            foreach (var json in RecordJson.Read<List<JToken>>(text) ?? [])
            {
                if (ReadChange(json) is { } change)
                    changes.Add(change);
            }
        }
        catch (JsonException)
        {
            // Do not log the parser's message, because it quotes the text, which contains the user's data.
            Log.Error("The changes that were not sent in an earlier session can't be read.");
        }

        return changes;
    }

    private static UnsentChange? ReadChange(JToken json)
    {
        try
        {
            if (RecordJson.Convert<UnsentChange>(json) is { IsComplete: true } change)
                return change;
        }
        catch (JsonException)
        {
            // Reported below, without the parser's message.
        }

        Log.Error("A change that was not sent in an earlier session can't be read.");
        return null;
    }

    private static void Answer<T>(Future<APIResultModel<T>> answer, APIResultModel<JToken>? reply)
    {
        if (reply == null)
        {
            answer.Delete();
            return;
        }

        try
        {
            answer.SetValue(new APIResultModel<T> { Result = RecordJson.Convert<T>(reply.Result), Error = reply.Error });
        }
        catch (JsonException)
        {
            Log.Error("The backend has accepted a change with an unexpected reply.");
            answer.Delete();
        }
    }

    private Future<APIResultModel<T>> Add<T>(UnsentChange change)
    {
        var answer = NewFuture<APIResultModel<T>>();
        if (IsDeleted)
            return answer;
        change.Answered = reply => Answer(answer, reply);
        var replaced = _changes.FindLast(earlier => earlier.IsReplacedBy(change));
        FindShared(change)?.NoteBase(change, replaced);
        if (replaced != null)
            _changes.Remove(replaced);
        Enqueue(change);
        Save();
        replaced?.Answered?.Invoke(null);
        return answer;
    }

    private void AddFromEarlierSession(UnsentChange change)
    {
        // Earlier versions of the program have not stored this base.
        if (change.IsUnmerged)
            change.Base ??= UnsentChange.NoRecord;
        change.IsHeld = change.Base != null;
        // Several changes of a shared record are merged when it has loaded.
        if (!change.IsHeld || change.File != null)
            _changes.RemoveAll(earlier => earlier.IsReplacedBy(change));
        Enqueue(change);
    }

    private void Enqueue(UnsentChange change)
    {
        _changes.Add(change);
        if (!_deliveries.Exists(delivery => delivery.Path == change.Path))
            _deliveries.Add(new Delivery(this, change.Path));
    }

    /// <summary>Sends all changes without delay, and waits until each has an answer or has failed, but only for a short time.</summary>
    private void SendNow()
    {
        using var timeout = new CancellationTokenSource(FlushTimeout);
        _changes.ForEach(static change => change.Delay?.Delete());
        _deliveries.ForEach(static delivery => delivery.Resume());
        try
        {
            Task[] open;
            do
            {
                AdvanceDeliveries();
                open = [.. _deliveries.Select(static delivery => delivery.Request).OfType<Task>()];
                if (open.Length > 0)
                    Task.WaitAny(open, timeout.Token);
            }
            while (open.Length > 0);
        }
        catch (OperationCanceledException)
        {
            // What has no answer yet stays on this machine.
        }
    }

    private void AdvanceDeliveries()
    {
        // An answer can make a store post a change with a new path.
        for (var i = 0; i < _deliveries.Count; i++)
            _deliveries[i].Advance();
    }
}
