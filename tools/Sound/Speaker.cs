namespace WrenfoldTools.Sound;

/// <summary>Somebody who speaks: a voice of an installed speech program, and what makes it theirs.</summary>
public sealed record Speaker
{
    /// <summary>A voice of flite, for those who must not sound like the narrator; without one it is the clearest voice that we have.</summary>
    public string? Flite { get; init; }

    /// <summary>A voice of espeak-ng, for other languages.</summary>
    public string? Espeak { get; init; }

    /// <summary>The mean pitch; 0 leaves the voice as it is.</summary>
    public double Hz { get; init; }

    /// <summary>How much smaller the head is: speaks that much slower and is played that much faster.</summary>
    public double Small { get; init; } = 1;

    public double Slow { get; init; } = 1;

    /// <summary>How far the pitch of the clear voice rises and falls; 1 is how the speaker read to the microphone.</summary>
    public double Lively { get; init; } = 1;

    /// <summary>How much it rings like a tin, from 0 to 1.</summary>
    public double Metal { get; init; }
}
