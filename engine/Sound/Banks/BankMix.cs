namespace GameEngine;

/// <summary>The settings of the buses: their ducking during speech, and the reverb.</summary>
public sealed record BankMix
{
    /// <summary>The number of decibels by which music is lowered during speech.</summary>
    public float DuckDecibels { get; init; } = 9;

    /// <summary>The number of decibels by which effects and the sounds of the world are lowered during speech.</summary>
    public float EffectsDuckDecibels { get; init; } = 6;

    /// <summary>The time in seconds in which the buses are lowered.</summary>
    public float DuckDown { get; init; } = 0.08f;

    /// <summary>The time in seconds in which effects and the sounds of the world return to their normal volume.</summary>
    public float DuckUp { get; init; } = 0.4f;

    /// <summary>The time in seconds in which music returns after speech or newer music. It is long, so that music does not pump between words.</summary>
    public float MusicReturn { get; init; } = 0.8f;

    /// <summary>The time in seconds in which the reverb decays by 60 dB.</summary>
    public float ReverbTail { get; init; } = 1.8f;

    /// <summary>The volume of the reverb in decibels.</summary>
    public float ReverbDecibels { get; init; } = -8;
}
