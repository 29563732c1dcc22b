using System;
using System.Threading;

namespace Tests.Support;

/// <summary>Ends the test process with a message when a frame does not return, since a stuck thread cannot fail its own test.</summary>
internal sealed class FrameWatchdog : IDisposable
{
    /// <summary>Long enough that only an endless loop or a deadlock reaches it, however busy the machine is.</summary>
    private static readonly TimeSpan Limit = TimeSpan.FromMinutes(5);

    private readonly ManualResetEventSlim _stopped = new();
    private readonly Func<string> _describeRun;
    private long _frames;

    /// <param name="describeRun">Says where the run is. Called on the watchdog's thread.</param>
    public FrameWatchdog(Func<string> describeRun)
    {
        _describeRun = describeRun;
        new Thread(Watch) { IsBackground = true, Name = nameof(FrameWatchdog) }.Start();
    }

    public void CountFrame() => Interlocked.Increment(ref _frames);

    public void Dispose() => _stopped.Set();

    private void Watch()
    {
        var framesSeen = 0L;
        while (!_stopped.Wait(Limit))
        {
            if (Interlocked.Read(ref _frames) == framesSeen)
                Environment.FailFast($"Hang: a frame has not returned within {Limit.TotalMinutes} minutes. {_describeRun()}");
            framesSeen = Interlocked.Read(ref _frames);
        }
    }
}
