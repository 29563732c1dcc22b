namespace WrenfoldTools.Sound;

/// <summary>Somebody who speaks: a voice of an installed speech program, and what makes it theirs.</summary>
public sealed record Speaker
{
    /// <summary>The voice of flite.</summary>
    public string Flite { get; init; } = "slt";

    /// <summary>A voice of espeak-ng in its place, for other languages.</summary>
    public string? Espeak { get; init; }

    /// <summary>The mean pitch; 0 leaves the voice as it is.</summary>
    public double Hz { get; init; }

    /// <summary>How much smaller the head is: speaks that much slower and is played that much faster.</summary>
    public double Small { get; init; } = 1;

    public double Slow { get; init; } = 1;

    /// <summary>How much it rings like a tin, from 0 to 1.</summary>
    public double Metal { get; init; }
}
