using System;
using System.Diagnostics.Metrics;
using System.Runtime.CompilerServices;
using System.Threading;

namespace Tests.Support;

/// <summary>Counts the web requests of this process that are waiting for an answer.</summary>
internal static class OpenRequests
{
    private static readonly MeterListener Listener = new();

    private static long _count;

    /// <summary>Whether no request is open, and no queued work could start one.</summary>
    public static bool AreNone => Interlocked.Read(ref _count) == 0 && ThreadPool.PendingWorkItemCount == 0;

    /// <summary>Waits until all requests are answered. Call it before stopping a backend, or a cut-off request would fail the next test.</summary>
    /// <param name="step">Runs between checks while a request is open.</param>
    public static void WaitForAll(Action? step = null)
    {
        // A worker thread may be just about to send a request, so one quiet moment is not enough.
        var quietChecks = 0;
        RealTimeWait.Until(() => quietChecks >= 2, Check, "all web requests to be answered");

        void Check()
        {
            quietChecks = AreNone ? quietChecks + 1 : 0;
            if (quietChecks == 0)
                step?.Invoke();
        }
    }

    /// <summary>Counts from the start of the process, so that no request ends without having been seen to begin.</summary>
    [ModuleInitializer]
    internal static void StartCounting()
    {
        Listener.InstrumentPublished = static (instrument, listener) =>
        {
            if (instrument is { Meter.Name: "System.Net.Http", Name: "http.client.active_requests" })
                listener.EnableMeasurementEvents(instrument);
        };
        Listener.SetMeasurementEventCallback<long>(static (_, change, _, _) => Interlocked.Add(ref _count, change));
        Listener.Start();
    }
}
