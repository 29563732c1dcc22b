using System;
using System.Reflection;
using System.Threading;
using Xunit.v3;

namespace Tests.Support;

/// <summary>Ends the process if a test hangs, because a stuck thread cannot fail its own test.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class TimeLimitAttribute : BeforeAfterTestAttribute
{
    /// <summary>Long enough that only an endless loop or a deadlock reaches it, however busy the machine is.</summary>
    private static readonly TimeSpan Limit = TimeSpan.FromMinutes(20);

    private static Timer? _timer;

    public override void Before(MethodInfo methodUnderTest, IXunitTest test)
    {
        // The last test's timer has run until now, because shutting down its host or starting the next one can hang too.
        _timer?.Dispose();
        // The automatic players can be asked to play for hours. They have a watchdog of their own.
        if (string.IsNullOrEmpty(Environment.GetEnvironmentVariable("WRENFOLD_MINUTES")))
            _timer = new Timer(_ => ReportHang(test.TestDisplayName), null, Limit, Timeout.InfiniteTimeSpan);
    }

    private static void ReportHang(string test) =>
        Environment.FailFast($"Hang: {test}, or the start of the next test, has not ended within {Limit.TotalMinutes} minutes.");
}
