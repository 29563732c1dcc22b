using System;
using System.Diagnostics;

namespace WrenfoldTools.Bench;

/// <summary>Measures the time and the allocations of a piece of work.</summary>
public static class Stopwatches
{
    /// <summary>The usual number of calls whose allocations are counted.</summary>
    public const int AllocationCalls = 600;

    /// <summary>The least time to warm up, after which the runtime has compiled frequently called code a second time.</summary>
    private const double ShortestWarmUpSeconds = 0.4;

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
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < warmUp || Stopwatch.GetElapsedTime(start).TotalSeconds < ShortestWarmUpSeconds; i++)
            work();
        return Median(calls, () => Milliseconds(work));
    }

    /// <summary>The median of several measurements.</summary>
    public static double Median(int times, Func<double> measure)
    {
        var results = new double[times];
        for (var i = 0; i < times; i++)
            results[i] = measure();
        Array.Sort(results);
        return results[times / 2];
    }

    /// <summary>The bytes that all calls together allocate on this thread, after some calls to warm up.</summary>
    public static long AllocatedBytes(Action work, int calls = AllocationCalls, int warmUp = 20)
    {
        for (var i = 0; i < warmUp; i++)
            work();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < calls; i++)
            work();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
