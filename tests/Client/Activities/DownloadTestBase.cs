using System;
using System.Runtime.CompilerServices;
using Tests.Support;

namespace Tests.Activities;

/// <summary>Base of tests whose activity waits for a server or a video decoder, which both work in real time.</summary>
public abstract class DownloadTestBase : PlayedActivity
{
    /// <summary>Runs frames until a condition holds, no faster than real time.</summary>
    protected void UntilInRealTime(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "") =>
        RealTimeWait.Until(condition, () => Frames(1, 1 / 30f), what);
}
