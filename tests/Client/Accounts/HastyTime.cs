/*
 * Runs the callback of each timer on the thread pool without delay, and records the requested
 * delays so that a test can compare them.
 */
using System;
using System.Collections.Generic;
using System.Threading;
using System.Threading.Tasks;

namespace Tests.Accounts;

/// <summary>Time in which every wait is over at once, and remembered.</summary>
internal sealed class HastyTime : TimeProvider
{
    public List<TimeSpan> Waits { get; } = [];

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        // Timers may be created on several threads, and a List doesn't support concurrent
        // additions.
        lock (Waits)
            Waits.Add(dueTime);
        // Calling it directly would run the callback before the caller has its timer.
        Task.Run(() => callback(state));
        return new Timer();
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
