using System;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Threading;

namespace Tests.Support;

/// <summary>Waits in real time for work on other threads.</summary>
public static class RealTimeWait
{
    /// <summary>Long enough that only a hang reaches it, however busy the machine is.</summary>
    private static readonly TimeSpan Limit = TimeSpan.FromMinutes(3);

    /// <summary>Waits for a condition, and fails the test with the condition's source text if it never holds.</summary>
    /// <param name="step">Runs between checks, usually to advance a frame.</param>
    public static void Until(Func<bool> condition, Action? step = null, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        if (!TryUntil(condition, step))
            Assert.Fail($"Timed out waiting for: {what}");
    }

    /// <summary>Waits for a condition, and returns whether it held within the time limit.</summary>
    public static bool TryUntil(Func<bool> condition, Action? step = null)
    {
        var start = Stopwatch.GetTimestamp();
        while (!condition())
        {
            if (Stopwatch.GetElapsedTime(start) > Limit)
                return false;
            step?.Invoke();
            Thread.Sleep(1);
        }

        return true;
    }
}
