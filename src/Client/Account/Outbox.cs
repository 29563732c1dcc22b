using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Net.Http;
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
/// Sends the signed-in user's changes to the backend one by one, and repeats each until the backend has accepted or refused it. What has no answer
/// when the program ends stays on this machine, and is sent when the same user signs in again.
/// </summary>
/// <remarks>Everything that works for the account in the background depends on its outbox, and ends with it.</remarks>
internal sealed class Outbox : Transient
{
    /// <summary>The longest wait for the backend when the program quits or the user signs out.</summary>
    private static readonly TimeSpan FlushTimeout = TimeSpan.FromSeconds(0.7);

    /// <summary>The JSON of a record that the backend does not have.</summary>
    private const string NoRecord = "null";

    private readonly PrivateFile _file;
    private readonly List<UnsentChange> _changes;

    /// <summary>The records that the backend is known to hold, as JSON, by path and key.</summary>
    private readonly Dictionary<string, Dictionary<string, string>> _confirmed = [];

    private bool _isStarted;
    private Coroutine? _delivery;

    /// <summary>The request that was sent last. The next one waits for it, so that an older value cannot arrive after a newer one.</summary>
    private Task _lastRequest = Task.CompletedTask;

    /// <param name="client">The client of the signed-in user.</param>
    /// <param name="service">The name of the service, because one user can have an account for each edition.</param>
    public Outbox(SecuredHttpClient client, string service) : base("outbox")
    {
        Client = client;
        _file = PrivateFile.Open("unsent", $"{service}-{FileNameOf(client.GetUserId() ?? "")}");
        _changes = ReadChanges();
        // Takes over the changes that ended programs have left behind, so that their files can be deleted.
        if (_changes.Count > 0)
            Save();
        Deleted += _ => _file.Flush();
    }

    public SecuredHttpClient Client { get; }

    /// <summary>Begins to send. Call it when the account has loaded, so that the stores can first merge earlier unsent changes into what they load.</summary>
    public void Start()
    {
        _isStarted = true;
        Deliver();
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

    /// <summary>Keeps a record that was changed without the account's data. It stays on this machine until <see cref="ForgetUnmerged"/>.</summary>
    /// <param name="key">The key with which the merged record will be posted; see <see cref="Post"/>.</param>
    public void KeepUnmerged(string url, object record, string key) =>
        Add<object>(new UnsentChange { Url = url, Body = RecordJson.Write(record), Key = key, IsUnmerged = true });

    /// <summary>The records for a path that the backend has not accepted yet, oldest first.</summary>
    public List<T> Unsent<T>(string url) => Records<T>(url, isUnmerged: false);

    /// <summary>The records for a path that must still be merged with the account's data, including those of earlier sessions.</summary>
    public List<T> Unmerged<T>(string url) => Records<T>(url, isUnmerged: true);

    public void ForgetUnmerged(string url)
    {
        if (_changes.RemoveAll(change => change.Url == url && change.IsUnmerged) > 0)
            Save();
    }

    /// <summary>Returns the records that the backend holds, followed by the changes that it has not accepted yet.</summary>
    /// <remarks>
    /// Of several records with the same key, the last one is valid. What an earlier session has left is sent only after this call, and it replaces only
    /// records that nobody else has changed since.
    /// </remarks>
    public List<T> Merge<T>(string url, List<T> records, RecordMerger<T> merger) where T : class
    {
        var confirmed = new Dictionary<string, string>();
        foreach (var record in records)
            confirmed[merger.KeyOf(record)] = RecordJson.Write(record);
        _confirmed[url] = confirmed;
        var held = _changes.FindAll(change => change.IsHeld && change.RecordUrl == url);
        foreach (var changes in held.GroupBy(static change => change.Key!))
        {
            try
            {
                Rebase(changes, confirmed.GetValueOrDefault(changes.Key, NoRecord), merger);
            }
            catch (JsonException)
            {
                // It can't be merged, so it is not sent but stays in the file. Unsent reports it.
            }
        }

        if (held.Count > 0)
        {
            Save();
            // If the program were killed after sending a merged change, the next start would merge the old one again.
            _file.Flush();
        }

        return [.. records, .. Unsent<T>(url)];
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
        using var timeout = new CancellationTokenSource(FlushTimeout);
        // Without a valid token, a request would wait for the frame loop, which stands still here.
        if (Client.Authenticated && HasEnded(_lastRequest, timeout.Token))
        {
            foreach (var change in _changes.FindAll(static change => change.CanBeSent))
            {
                var request = Send(change);
                if (!HasEnded(request, timeout.Token) || HasNoAnswer(request))
                    break;
                TrySettle(change, request);
            }
        }

        Save();
        _file.Flush();
    }

    /// <summary>Waits for a request, and returns whether it has ended, even if it has failed.</summary>
    private static bool HasEnded(Task request, CancellationToken timeout)
    {
        try
        {
            request.Wait(timeout);
        }
        catch (Exception exception) when (exception is AggregateException or OperationCanceledException)
        {
            return request.IsCompleted;
        }

        return true;
    }

    private static string FileNameOf(string user) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(user)))[..32];

    /// <summary>Whether the backend has accepted the change, or refuses it in a way that repeating cannot change.</summary>
    /// <remarks>A reply without a result, not even a null, does not come from the service but, for example, from a maintenance page.</remarks>
    private static bool IsFinal(APIResultModel<JToken> reply) => reply.IsRefused || (reply.Success && reply.Result != null);

    /// <summary>Whether a request failed because nobody answered. If an answer can't be read, the request fails in another way.</summary>
    private static bool HasNoAnswer(Task request) => request.Exception?.InnerException is HttpRequestException;

    /// <summary>Whether the backend may have received a request without its answer arriving.</summary>
    private static bool MayHaveArrived(Task request) => request.Exception != null && request.Exception.InnerException is not HttpRequestException
    {
        HttpRequestError: HttpRequestError.ConnectionError or HttpRequestError.NameResolutionError or HttpRequestError.SecureConnectionError,
    };

    private List<UnsentChange> ReadChanges()
    {
        var changes = new List<UnsentChange>();
        foreach (var change in _file.Read().SelectMany(ParseChanges))
        {
            changes.RemoveAll(earlier => earlier.IsReplacedBy(change));
            change.IsHeld = change.Base != null;
            changes.Add(change);
        }

        return changes;
    }

    private static List<UnsentChange> ParseChanges(string text)
    {
        try
        {
            return text == "" ? [] : RecordJson.Read<List<UnsentChange>>(text) ?? [];
        }
        catch (JsonException)
        {
            // Do not log the parser's message, because it quotes the text, which contains the user's data.
            Log.Error("The changes that were not sent in an earlier session can't be read.");
            return [];
        }
    }

    private List<T> Records<T>(string url, bool isUnmerged)
    {
        var records = new List<T>();
        foreach (var change in _changes.Where(change => change.Url == url && change.Body != null && change.IsUnmerged == isUnmerged))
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

    private Future<APIResultModel<T>> Add<T>(UnsentChange change)
    {
        var answer = NewFuture<APIResultModel<T>>();
        if (IsDeleted)
            return answer;
        change.Answered = reply => Answer(answer, reply);
        var replaced = _changes.FindAll(earlier => earlier.IsReplacedBy(change));
        change.Base = _confirmed.GetValueOrDefault(change.RecordUrl)?.GetValueOrDefault(change.Key!, NoRecord);
        if (replaced.Find(static earlier => earlier.Base != null) is { } unsent)
            change.TakeOverBase(unsent);
        _changes.RemoveAll(replaced.Contains);
        _changes.Add(change);
        Save();
        Deliver();
        replaced.ForEach(static earlier => earlier.Answered?.Invoke(null));
        return answer;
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

    private void Deliver()
    {
        if (_isStarted && IsNullOrDeleted(_delivery))
            _delivery = NewCoroutine(DeliverAll);
    }

    private IEnumerator DeliverAll()
    {
        var pause = new RetryPause();
        while (_changes.Count > 0)
        {
            if (_changes.Find(static change => change.IsDue) is not { } change)
            {
                yield return null;
                continue;
            }

            var request = Send(change);
            yield return request.AsTransient();
            change.Request = null;
            change.MayHaveArrived |= MayHaveArrived(request);
            if (TrySettle(change, request))
            {
                pause.Reset();
                continue;
            }

            // If the disk was full, there may be space now.
            Save();
            // Meanwhile the other changes are sent.
            change.Delay = NewTimer(change.Pause.Next());
            // Without a connection, the others would fail as well.
            if (HasNoAnswer(request))
                yield return pause.Next();
            else
                pause.Reset();
        }
    }

    /// <summary>Removes a change if the request has brought its final answer, and returns whether it has.</summary>
    private bool TrySettle(UnsentChange change, Task<APIResultModel<JToken>> request)
    {
        if (!request.IsCompletedSuccessfully || !IsFinal(request.Result))
            return false;
        var isNewest = _changes.Remove(change);
        if (!request.Result.IsRefused)
            Confirm(change);
        Save();
        if (isNewest)
            change.Answered?.Invoke(request.Result);
        return true;
    }

    /// <summary>Replaces an earlier session's changes of one record by what is still to be sent, now that the backend's record is known.</summary>
    private void Rebase<T>(IEnumerable<UnsentChange> changes, string stored, RecordMerger<T> merger) where T : class
    {
        var isOwn = stored == NoRecord || changes.Any(change => change.OwnValues.Any(value => merger.IsSame(value, stored)));
        foreach (var change in changes)
        {
            _changes.Remove(change);
            var body = isOwn || change.Body == null ? change.Body : merger.Merge(stored, change.Body, change.Base!);
            if (isOwn || (body != null && body != stored))
                _changes.Add(new UnsentChange { Url = change.Url, Key = change.Key, File = change.File, Body = body, Base = stored });
        }
    }

    /// <summary>Notes that the backend holds a changed record now, on which later changes are based.</summary>
    private void Confirm(UnsentChange change)
    {
        if (change.Body == null || !_confirmed.TryGetValue(change.Url, out var records))
            return;
        records[change.Key!] = change.Body;
        foreach (var later in _changes.Where(later => later.RecordUrl == change.Url && later.Key == change.Key))
            later.Base = change.Body;
    }

    private Task<APIResultModel<JToken>> Send(UnsentChange change)
    {
        change.Request ??= change switch
        {
            { File: { } file } => Client.PostFile<JToken>(change.Url, file),
            { Body: { } record } => Client.Post<JToken>(change.Url, record),
            _ => Client.Delete<JToken>(change.Url),
        };
        _lastRequest = change.Request;
        return change.Request;
    }

    private void Save()
    {
        var changes = _changes.ToArray();
        _file.Write(() => changes.Length == 0 ? "" : RecordJson.Write(changes));
    }
}
