using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>The transfers of one host that are under way.</summary>
internal sealed class WebTransfers : IDisposable
{
    private readonly List<WebTransfer> _running = [];

    public void Add(WebTransfer transfer) => _running.Add(transfer);

    /// <summary>Delivers received data; runs at the start of a frame.</summary>
    /// <param name="waitForFiles">Whether to block until requested local files have been read.</param>
    public void Deliver(bool waitForFiles)
    {
        // Transfers that a receiver starts wait for the next frame.
        for (int i = 0, count = _running.Count; i < count; i++)
            _running[i].Deliver(waitForFiles);
        _running.RemoveAll(static transfer => transfer.IsDone);
    }

    public void Dispose()
    {
        foreach (var transfer in _running.ToArray())
            transfer.Dispose();
    }
}
