using System;

namespace GameEngine;

/// <summary>An event that is raised when a timeline sends a certain signal.</summary>
public sealed class SignalReaction(string signal)
{
    public event Action? Raised;

    public string Signal { get; } = signal;

    internal void Raise(SignalReactions owner) => SafeEvents.Raise(Raised, owner);
}
