using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A sound event of a bank. Its timeline consists of parts that are played one after another.</summary>
public sealed record BankEvent
{
    public Guid Id { get; init; }

    public string Path { get; init; } = "";

    public BusKind Bus { get; init; } = BusKind.Effects;

    public BusEffects BusEffects { get; init; }

    public bool Is3D { get; init; }

    /// <summary>The distance in metres up to which the event has its full volume.</summary>
    public float MinimumDistance { get; init; }

    /// <summary>The distance in metres from which the event is silent.</summary>
    public float MaximumDistance { get; init; }

    /// <summary>The duration of the fade-out in seconds.</summary>
    public float Fade { get; init; }

    /// <summary>The minimum time of silence after the last part, in seconds.</summary>
    public float RestFrom { get; init; }

    /// <summary>The maximum time of silence after the last part, in seconds. Each playback has a random time between the two limits.</summary>
    public float RestTo { get; init; }

    /// <summary>Whether the event has no parts, and plays a sound that the program supplies.</summary>
    public bool HasSlot { get; init; }

    /// <summary>Whether the sounds vary slightly in pitch and volume.</summary>
    public bool Varies { get; init; }

    /// <summary>The index of the parameter that controls the volume, from silence at its minimum; -1 for none.</summary>
    public int GainParameter { get; init; } = -1;

    /// <summary>The index of the parameter that controls the pitch, from a fifth below normal to a fifth above; -1 for none.</summary>
    public int PitchParameter { get; init; } = -1;

    public IReadOnlyList<SoundParameter> Parameters { get; init; } = [];

    public IReadOnlyList<BankPart> Parts { get; init; } = [];
}
