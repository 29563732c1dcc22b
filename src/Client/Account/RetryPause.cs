using System;
using Tech.General;

namespace Client.Account;

/// <summary>The pause before a failed request is repeated. It doubles with each failure, up to a minute, and is then extended by a random part.</summary>
/// <remarks>Without that part, programs that have waited for the same outage would go on in the same moment, and overwrite each other's changes.</remarks>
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
        return pause + Rand.NextInt(pause);
    }

    public void Reset() => _next = FirstMilliseconds;
}
