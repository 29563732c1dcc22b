using System;
using System.Collections;
using System.Threading.Tasks;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>Loads a part of the account, and retries until it succeeds. Until then, nothing may be written that would replace saved data.</summary>
/// <param name="outbox">The signed-in user's outbox.</param>
/// <param name="attempt">A routine that tries to load the data, and calls back once it has succeeded.</param>
internal sealed class FirstLoad(Outbox outbox, Func<Action, IEnumerator> attempt)
{
    private Action? _loadedLate;

    public bool IsDone { get; private set; }

    /// <summary>Whether the program has already continued without the account's data.</summary>
    public bool IsLate { get; private set; }

    /// <summary>Creates the load of a part that the backend sends in one reply.</summary>
    public static FirstLoad Of<T>(Outbox outbox, Func<Task<APIResultModel<T>>> request, Action<T> loaded) where T : class
    {
        return new FirstLoad(outbox, Try);

        IEnumerator Try(Action succeeded)
        {
            var reply = request().AsFuture();
            yield return reply;
            if (!reply.Succeeded(out var result))
                yield break;
            loaded(result);
            succeeded();
        }
    }

    /// <summary>A routine that ends after the first attempt; retries continue in the background.</summary>
    public IEnumerator Begin()
    {
        yield return Try();
        if (IsDone)
            yield break;
        IsLate = true;
        outbox.NewCoroutine(Retry);
    }

    /// <summary>Invokes a callback if the data loads only after the program has continued without it.</summary>
    public void WhenLoadedLate(Action readAgain)
    {
        if (!IsDone)
            _loadedLate += readAgain;
    }

    private IEnumerator Retry()
    {
        var pause = new RetryPause();
        while (!IsDone)
        {
            yield return pause.Next();
            yield return Try();
        }
    }

    private IEnumerator Try() => attempt(() =>
    {
        IsDone = true;
        // Immediately, because a value that was read before must not be saved in place of the loaded one.
        _loadedLate?.Invoke();
        _loadedLate = null;
    });
}
