namespace GameEngine;

/// <summary>How the buses act upon each other. Times in seconds.</summary>
public sealed record BankMix
{
    /// <summary>How far music sinks while somebody speaks.</summary>
    public float DuckDecibels { get; init; } = 9;

    public float DuckDown { get; init; } = 0.08f;

    public float DuckUp { get; init; } = 0.4f;

    /// <summary>How long a music takes to come back when the one above it has ended.</summary>
    public float MusicReturn { get; init; } = 0.8f;

    /// <summary>How long the reverb takes to die away by 60 dB.</summary>
    public float ReverbTail { get; init; } = 1.8f;

    public float ReverbDecibels { get; init; } = -8;
}
