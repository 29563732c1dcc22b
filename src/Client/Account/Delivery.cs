using System;
using System.Net.Http;
using System.Threading.Tasks;
using Newtonsoft.Json.Linq;
using Tech.Flow;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>Sends the unsent changes of one path one by one, so that an older value cannot arrive after a newer one.</summary>
/// <remarks>Each path has its own delivery, so that one that fails or never answers does not hold up the others.</remarks>
internal sealed class Delivery(Outbox outbox, string path)
{
    private readonly RetryPause _pauses = new();

    /// <summary>The pause after a request that nobody has answered. Without a connection, the other changes would fail as well.</summary>
    private Timer? _pause;

    /// <summary>The last change that nobody has answered. The others get their turn before it.</summary>
    private UnsentChange? _unanswered;

    private Action? _finish;

    public string Path { get; } = path;

    /// <summary>The request that waits for its answer; null if there is none.</summary>
    public Task? Request { get; private set; }

    /// <summary>Ends the pause after a failure.</summary>
    public void Resume() => _pause?.Delete();

    /// <summary>Handles the answer to the last request, if it has arrived, and sends the next one.</summary>
    public void Advance()
    {
        if (Request is { IsCompleted: false })
            return;
        var finish = _finish;
        _finish = null;
        Request = null;
        finish?.Invoke();
        if (Transient.IsNullOrDeleted(_pause) && outbox.FindDue(Path, _unanswered) is { } change)
            Send(change);
    }

    /// <summary>Whether the backend has accepted the change, or refuses it in a way that repeating cannot change.</summary>
    /// <remarks>A reply without a result, not even a null, does not come from the service but, for example, from a maintenance page.</remarks>
    private static bool IsFinal(APIResultModel<JToken> reply) => reply.IsRefused || (reply.Success && reply.Result != null);

    /// <summary>Whether a request failed because nobody answered. If an answer can't be read, the request fails in another way.</summary>
    private static bool HasNoAnswer(Task request) => request.Exception?.InnerException is HttpRequestException;

    /// <summary>Whether the backend may have carried out a request that it has not confirmed.</summary>
    private static bool MayHaveArrived(Task<APIResultModel<JToken>> request) => request.IsCompletedSuccessfully
        ? request.Result.IsUncertain
        : request.Exception?.InnerException is not HttpRequestException
        {
            HttpRequestError: HttpRequestError.ConnectionError or HttpRequestError.NameResolutionError or HttpRequestError.SecureConnectionError,
        };

    private void Send(UnsentChange change)
    {
        var records = change is { Body: not null, Base: not null } ? outbox.FindShared(change) : null;
        if (records is { AreCurrent: false })
        {
            WaitFor(records.Read(), () => FinishReading(records));
            return;
        }

        var posted = records?.Prepare(change) ?? change.Body;
        var request = change.File is { } file ? outbox.Client.PostFile<JToken>(change.Url, file)
            : posted != null ? outbox.Client.Post<JToken>(change.Url, posted)
            : outbox.Client.Delete<JToken>(change.Url);
        // If the program ends before the answer, the next start must know what the backend may hold.
        if (records != null)
            outbox.Save();
        WaitFor(request, () => FinishSending(change, request, records, posted));
    }

    private void WaitFor(Task request, Action finish)
    {
        Request = request;
        _finish = finish;
        // Logs a failure.
        _ = request.AsTransient();
    }

    private void FinishReading(ISharedRecords records)
    {
        if (!records.FinishReading())
            _pause = outbox.NewTimer(_pauses.Next());
    }

    private void FinishSending(UnsentChange change, Task<APIResultModel<JToken>> request, ISharedRecords? records, string? posted)
    {
        _unanswered = null;
        var isFinal = request.IsCompletedSuccessfully && IsFinal(request.Result);
        if (isFinal && !request.Result.IsRefused)
            records?.Accept(change, posted!);
        else if (!MayHaveArrived(request))
            records?.Reject(change);

        if (isFinal)
        {
            _pauses.Reset();
            outbox.Settle(change, request.Result);
            return;
        }

        // If the disk was full, there may be space now.
        outbox.Save();
        change.Delay = outbox.NewTimer(change.Pause.Next());
        if (HasNoAnswer(request))
        {
            _unanswered = change;
            _pause = outbox.NewTimer(_pauses.Next());
        }
        else
        {
            _pauses.Reset();
        }
    }
}
