using System.Collections.Generic;

namespace GameEngine;

/// <summary>The moment of a part at which a sound begins, and which sound that is.</summary>
public sealed class BankCue
{
    /// <summary>Frames from the start of the part.</summary>
    public int At { get; init; }

    public float Gain { get; init; } = 1;

    /// <summary>Goes on without a seam while the part repeats itself.</summary>
    public bool Loops { get; init; }

    /// <summary>The parameter, by place, whose value mixes this layer in; -1 for none.</summary>
    public int LayerParameter { get; init; } = -1;

    /// <summary>The parameters, by place, that choose among several sounds.</summary>
    public IReadOnlyList<int> PickParameters { get; init; } = [];

    /// <summary>In rising order of their values; the last one that is not above the parameters is taken.</summary>
    public IReadOnlyList<BankChoice> Choices { get; init; } = [];
}
