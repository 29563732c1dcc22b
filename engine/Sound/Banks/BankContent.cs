using System.Collections.Generic;

namespace GameEngine;

/// <summary>The content of a sound bank.</summary>
public sealed class BankContent
{
    public IReadOnlyList<BankEvent> Events { get; init; } = [];

    /// <summary>The sounds, to which cues refer by index.</summary>
    public IReadOnlyList<BankSound> Sounds { get; init; } = [];

    /// <summary>The settings of the buses; null for a bank that does not change them.</summary>
    public BankMix? Mix { get; init; }
}
