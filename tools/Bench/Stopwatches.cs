using System;
using System.Diagnostics;

namespace WrenfoldTools.Bench;

/// <summary>Ways to measure a piece of work.</summary>
public static class Stopwatches
{
    /// <summary>The time of a single call in milliseconds, for work that can't be repeated.</summary>
    public static double Milliseconds(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>The median time of one call in milliseconds, after some calls to warm up.</summary>
    public static double MedianMilliseconds(Action work, int calls = 50, int warmUp = 20)
    {
        // The runtime compiles hot code a second time in the background, once it has run for a while.
        var begin = Stopwatch.GetTimestamp();
        for (var i = 0; i < warmUp || Stopwatch.GetElapsedTime(begin).TotalSeconds < 0.4; i++)
            work();
        var times = new double[calls];
        for (var i = 0; i < calls; i++)
            times[i] = Milliseconds(work);

        Array.Sort(times);
        return times[calls / 2];
    }

    /// <summary>The bytes that so many calls allocate on this thread, after some calls to warm up.</summary>
    public static long AllocatedBytes(Action work, int calls = 600, int warmUp = 20)
    {
        for (var i = 0; i < warmUp; i++)
            work();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < calls; i++)
            work();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
