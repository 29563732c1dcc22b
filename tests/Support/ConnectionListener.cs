using System.Diagnostics.Tracing;
using System.Threading;

namespace Tests.Support;

/// <summary>Counts the network connections that this process opens, and the host names that it looks up.</summary>
internal sealed class ConnectionListener : EventListener
{
    private int _count;

    public int Count => Volatile.Read(ref _count);

    protected override void OnEventSourceCreated(EventSource eventSource)
    {
        if (eventSource.Name is "System.Net.Sockets" or "System.Net.NameResolution")
            EnableEvents(eventSource, EventLevel.Informational);
    }

    protected override void OnEventWritten(EventWrittenEventArgs eventData)
    {
        if (eventData.EventName is "ConnectStart" or "ResolutionStart")
            Interlocked.Increment(ref _count);
    }
}
