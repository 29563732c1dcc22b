using System;
using System.Collections;
using System.Threading.Tasks;
using Tech.Flow;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>Loads a part of the account, and retries until it succeeds. Until then the store must not write, or it could overwrite saved data.</summary>
internal sealed class FirstLoad<T>(Func<Task<APIResultModel<T>>> request, Action<T> loaded) where T : class
{
    private const int FirstPauseMilliseconds = 5000;
    private const int MaxPauseMilliseconds = 60000;

    private Coroutine? _retries;

    public bool IsDone { get; private set; }

    /// <summary>Whether the program has already continued without the account's data.</summary>
    public bool IsLate => _retries != null;

    /// <summary>A routine that ends after the first attempt; retries continue in the background.</summary>
    public IEnumerator Begin()
    {
        yield return Try();
        if (!IsDone)
            _retries = new Coroutine(Retry);
    }

    public void Close() => _retries?.Delete();

    private IEnumerator Retry()
    {
        var pause = FirstPauseMilliseconds;
        while (!IsDone)
        {
            yield return pause;
            yield return Try();
            pause = Math.Min(2 * pause, MaxPauseMilliseconds);
        }
    }

    private IEnumerator Try()
    {
        var reply = request().AsFuture();
        yield return reply;
        if (!reply.Succeeded(out var result))
            yield break;
        // Set this first, because the store posts earlier changes while it processes the result.
        IsDone = true;
        try
        {
            loaded(result);
        }
        catch
        {
            IsDone = false;
            throw;
        }
    }
}
