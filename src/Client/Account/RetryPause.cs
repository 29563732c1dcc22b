using System;

namespace Client.Account;

/// <summary>The pause before a failed request is repeated. It doubles with each failure, up to a minute.</summary>
internal sealed class RetryPause
{
    private const int FirstMilliseconds = 2000;
    private const int MaxMilliseconds = 60000;

    private int _next = FirstMilliseconds;

    /// <summary>Returns the next pause in milliseconds.</summary>
    public int Next()
    {
        var pause = _next;
        _next = Math.Min(2 * pause, MaxMilliseconds);
        return pause;
    }

    public void Reset() => _next = FirstMilliseconds;
}
