using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Threading;
using System.Threading.Tasks;

namespace Tests.Accounts;

/// <summary>A time provider whose short timers end at once, and the others when the test says so.</summary>
internal sealed class InstantTimeProvider(int longestInstantSeconds) : TimeProvider
{
    // Requests create their timers on several threads.
    private readonly ConcurrentQueue<(TimeSpan Length, Action End)> _timeouts = [];

    /// <summary>The lengths of the timers that ended at once.</summary>
    public ConcurrentQueue<TimeSpan> Waits { get; } = [];

    /// <summary>The lengths of the longer timers.</summary>
    public IEnumerable<TimeSpan> Timeouts => _timeouts.Select(static timeout => timeout.Length);

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        if (dueTime.TotalSeconds > longestInstantSeconds)
        {
            _timeouts.Enqueue((dueTime, () => callback(state)));
            return new Timer();
        }

        Waits.Enqueue(dueTime);
        Task.Run(() => callback(state));
        return new Timer();
    }

    public void EndTimeouts()
    {
        foreach (var (_, end) in _timeouts)
            end();
    }

    private sealed class Timer : ITimer
    {
        public bool Change(TimeSpan dueTime, TimeSpan period) => true;

        public void Dispose()
        {
        }

        public ValueTask DisposeAsync() => default;
    }
}
