namespace GameEngine;

/// <summary>The settings of the buses: their ducking during speech, and the reverb. The defaults apply until a bank with settings is loaded.</summary>
public sealed record BankMix
{
    /// <summary>The number of decibels by which music is lowered during speech, and by events that ask for it.</summary>
    public float DuckDecibels { get; init; } = 12;

    /// <summary>The number of decibels by which effects and the sounds of the world are lowered during speech.</summary>
    public float EffectsDuckDecibels { get; init; } = 13;

    /// <summary>The time in seconds in which the buses are lowered.</summary>
    public float DuckSeconds { get; init; } = 0.01f;

    /// <summary>The time in seconds in which effects and the sounds of the world return to their normal volume.</summary>
    public float EffectsReturnSeconds { get; init; } = 0.4f;

    /// <summary>The time in seconds in which music returns after speech or newer music. It is long, so that music does not pump between words.</summary>
    public float MusicReturnSeconds { get; init; } = 0.8f;

    /// <summary>The time in seconds in which the reverb decays by 60 dB.</summary>
    public float ReverbSeconds { get; init; } = 1.8f;

    /// <summary>The volume of the reverb in decibels.</summary>
    public float ReverbDecibels { get; init; } = -8;
}
