using System.Diagnostics.Metrics;
using System.Threading;

namespace Tests.Accounts;

/// <summary>Counts the web requests of this process that wait for their answer.</summary>
internal static class OpenRequests
{
    private static readonly MeterListener Listener = new();

    private static long _count;

    static OpenRequests()
    {
        Listener.InstrumentPublished = static (instrument, listener) =>
        {
            if (instrument is { Meter.Name: "System.Net.Http", Name: "http.client.active_requests" })
                listener.EnableMeasurementEvents(instrument);
        };
        Listener.SetMeasurementEventCallback<long>(static (_, change, _, _) => Interlocked.Add(ref _count, change));
        Listener.Start();
    }

    /// <summary>Whether there is none, nor work from which one might come.</summary>
    public static bool AreNone => Interlocked.Read(ref _count) == 0 && ThreadPool.PendingWorkItemCount == 0;
}
