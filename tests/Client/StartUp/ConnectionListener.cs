using System;
using System.Diagnostics.Tracing;

namespace Tests.StartUp;

/// <summary>Calls an action for every network connection that this process opens.</summary>
internal sealed class ConnectionListener(Action opened) : EventListener
{
    protected override void OnEventSourceCreated(EventSource eventSource)
    {
        if (eventSource.Name is "System.Net.Sockets" or "System.Net.NameResolution")
            EnableEvents(eventSource, EventLevel.Informational);
    }

    protected override void OnEventWritten(EventWrittenEventArgs eventData)
    {
        if (eventData.EventName is "ConnectStart" or "ResolutionStart")
            opened();
    }
}
