using System;

namespace GameEngine;

/// <summary>What happens when a signal comes.</summary>
public sealed class SignalReaction(string signal)
{
    public event Action? Raised;

    public string Signal { get; } = signal;

    internal void Raise() => Raised?.Invoke();
}
