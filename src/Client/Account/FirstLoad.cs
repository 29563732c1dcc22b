using System;
using System.Collections;
using System.Threading.Tasks;
using Tech.Flow;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>Loads a part of the account, again and again until it is there: before that, nobody knows what a write would destroy.</summary>
internal sealed class FirstLoad<T>(Func<Task<APIResultModel<T>>> request, Action<T> loaded) where T : class
{
    private const int FirstPause = 5000;
    private const int LongestPause = 60000;

    private Coroutine? _repetition;

    public bool IsDone { get; private set; }

    /// <summary>Whether the program has already continued without the account's data.</summary>
    public bool IsLate => _repetition != null;

    /// <summary>A routine that ends after the first attempt; retries continue in the background.</summary>
    public IEnumerator Begin()
    {
        yield return Try();
        if (!IsDone)
            _repetition = new Coroutine(Repeat);
    }

    public void Close() => _repetition?.Delete();

    private IEnumerator Repeat()
    {
        for (var pause = FirstPause; !IsDone; pause = Math.Min(2 * pause, LongestPause))
        {
            yield return pause;
            yield return Try();
        }
    }

    private IEnumerator Try()
    {
        var reply = request().AsFuture();
        yield return reply;
        if (!reply.Succeeded(out var result))
            yield break;
        // Set first, because the store posts what was changed meanwhile as it takes the result.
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
