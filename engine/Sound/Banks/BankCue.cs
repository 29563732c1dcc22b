using System.Collections.Generic;

namespace GameEngine;

/// <summary>The start of a sound in a <see cref="BankPart"/>.</summary>
public sealed record BankCue
{
    /// <summary>The time from the start of the part, in frames of <see cref="BankFile.Frequency"/>.</summary>
    public int At { get; init; }

    public float Gain { get; init; } = 1;

    /// <summary>Whether the sound loops seamlessly while the part repeats itself.</summary>
    public bool Loops { get; init; }

    /// <summary>The index of the parameter that fades the sound in; -1 for none.</summary>
    public int LayerParameter { get; init; } = -1;

    /// <summary>The indices of the parameters that choose between several sounds.</summary>
    public IReadOnlyList<int> PickParameters { get; init; } = [];

    /// <summary>The possible sounds, sorted by their values. For each parameter in turn, those with the highest value that it reaches remain.</summary>
    public IReadOnlyList<BankChoice> Choices { get; init; } = [];
}
