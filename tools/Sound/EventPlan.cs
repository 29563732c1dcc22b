using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>All that is decided about an event before its sounds are made.</summary>
public sealed record EventPlan
{
    public required AudioEvent Event { get; init; }

    /// <summary>The event without its parts.</summary>
    public required BankEvent Shape { get; init; }

    public bool Loops { get; init; }

    /// <summary>In LUFS.</summary>
    public double Loudness { get; init; }

    public IReadOnlyList<PlannedPart> Parts { get; init; } = [];

    /// <summary>The score of music and songs.</summary>
    public Song? Song { get; init; }

    /// <summary>Whether no rule and no hand gave it a sound.</summary>
    public bool IsForgotten { get; init; }

    /// <summary>Whether it goes on until somebody stops it or sets a parameter.</summary>
    public bool IsEndless => Loops || Parts.Any(static part => part.Again != null) || Song?.Parts.Any(static part => part.Ways.Count > 0) == true;

    /// <summary>Control events are silent on purpose, and a slot gets its sound from the program.</summary>
    public bool IsSilent => Shape.BusEffects != BusEffects.None || Shape.HasSlot;
}
