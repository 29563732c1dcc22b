using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>One event: a row of parts that play one after another, and how it is heard.</summary>
public sealed record BankEvent
{
    public Guid Id { get; init; }

    public string Path { get; init; } = "";

    public BusKind Bus { get; init; } = BusKind.Effects;

    public BusEffects BusEffects { get; init; }

    public bool Is3D { get; init; }

    /// <summary>Metres up to which it is heard at full level.</summary>
    public float MinimumDistance { get; init; } = 4;

    /// <summary>Metres from which it is silent.</summary>
    public float MaximumDistance { get; init; } = 30;

    /// <summary>Seconds that a soft stop takes.</summary>
    public float Fade { get; init; }

    /// <summary>Seconds of silence before it ends, chosen between these two each time.</summary>
    public float RestFrom { get; init; }

    public float RestTo { get; init; }

    /// <summary>Plays a sound that the program supplies, in place of parts.</summary>
    public bool HasSlot { get; init; }

    /// <summary>Repeats differ a little in pitch and level.</summary>
    public bool Varies { get; init; }

    /// <summary>The parameter, by place, that sets the level from its minimum (silent) to its maximum; -1 for none.</summary>
    public int GainParameter { get; init; } = -1;

    /// <summary>The parameter, by place, that sets the pitch from a fifth below to a fifth above; -1 for none.</summary>
    public int PitchParameter { get; init; } = -1;

    public IReadOnlyList<SoundParameter> Parameters { get; init; } = [];

    public IReadOnlyList<BankPart> Parts { get; init; } = [];
}
