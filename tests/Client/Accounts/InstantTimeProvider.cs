using System;
using System.Collections.Generic;
using System.Linq;
using System.Threading;
using System.Threading.Tasks;

namespace Tests.Accounts;

/// <summary>A time provider whose short timers end at once, and the others when the test says so.</summary>
internal sealed class InstantTimeProvider(int mostSeconds) : TimeProvider
{
    private readonly List<(TimeSpan Length, Action End)> _timeouts = [];

    /// <summary>The timers that ended at once.</summary>
    public List<TimeSpan> Waits { get; } = [];

    /// <summary>The longer timers.</summary>
    public IEnumerable<TimeSpan> Timeouts => _timeouts.Select(static timeout => timeout.Length);

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        if (dueTime.TotalSeconds > mostSeconds)
        {
            _timeouts.Add((dueTime, () => callback(state)));
            return new Timer();
        }

        lock (Waits)
            Waits.Add(dueTime);
        Task.Run(() => callback(state));
        return new Timer();
    }

    public void EndTimeouts() => _timeouts.ForEach(static timeout => timeout.End());

    private sealed class Timer : ITimer
    {
        public bool Change(TimeSpan dueTime, TimeSpan period) => true;

        public void Dispose()
        {
        }

        public ValueTask DisposeAsync() => default;
    }
}
