using System.Collections.Generic;

namespace GameEngine;

/// <summary>All that a sound bank holds, as the builder writes it and the engine plays it.</summary>
public sealed class BankContent
{
    public IReadOnlyList<BankEvent> Events { get; init; } = [];

    /// <summary>The samples; cues name them by their place in this list.</summary>
    public IReadOnlyList<BankSound> Sounds { get; init; } = [];

    /// <summary>How the buses behave, in the one bank that says so.</summary>
    public BankMix? Mix { get; init; }
}
