using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>The running transfers of one <see cref="EngineHost"/>.</summary>
internal sealed class WebTransfers : IDisposable
{
    private readonly List<WebTransfer> _running = [];

    public void Add(WebTransfer transfer) => _running.Add(transfer);

    /// <summary>Delivers the received data. It runs at the start of each frame.</summary>
    /// <param name="waitForFiles">Whether to block until requested local files have been read.</param>
    public void Deliver(bool waitForFiles)
    {
        // Transfers that are started by a receiver wait for the next frame.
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
