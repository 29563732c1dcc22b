using System;
using GameEngine;

namespace Client;

/// <summary>Discards a server's response, and raises an event when it is complete. Not used at present.</summary>
public sealed class PingRequestHandler(string url) : WebReceiver
{
    private readonly double _startTime = Clock.Game;

    public event Action? Completed;

    public override string ToString() => $"{url}, asked for {Clock.Game - _startTime:0.0} s ago";

    protected override bool ReceiveData(byte[] data, int dataLength) => true;

    protected override void CompleteContent()
    {
        base.CompleteContent();
        Completed?.Invoke();
    }
}
