using System.Collections.Generic;
using System.Linq;
using System.Text.Json.Serialization;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Everything that is known about an event before its sounds are synthesised.</summary>
/// <remarks>Its serialized form is part of the cache key of the finished event, so renaming a member rebuilds all events.</remarks>
public sealed record EventPlan
{
    public required AudioEvent Event { get; init; }

    /// <summary>The event as the bank will contain it, but without its parts.</summary>
    public required BankEvent Template { get; init; }

    /// <summary>The file with the hand-written definition; null if there is none.</summary>
    [JsonIgnore]
    public string? File { get; init; }

    /// <summary>The line of the hand-written definition.</summary>
    [JsonIgnore]
    public int Line { get; init; }

    public bool IsLoop { get; init; }

    /// <summary>The loudness in LUFS.</summary>
    public double Loudness { get; init; }

    /// <summary>The parts of the event; none if it plays a song or is silent.</summary>
    public IReadOnlyList<PlannedPart> Parts { get; init; } = [];

    /// <summary>The score, if the event plays music.</summary>
    public Song? Song { get; init; }

    /// <summary>The choices of all parts. They are not serialized a second time.</summary>
    [JsonIgnore]
    public IEnumerable<PlannedChoice> Choices => Parts.SelectMany(static part => part.Cues).SelectMany(static cue => cue.Choices);

    /// <summary>Whether a sound is missing: there is no hand-written definition, no line of the tutor and no rule that fits.</summary>
    public bool LacksSound => Choices.Any(static choice => choice.Sound.Length == 0);

    /// <summary>Whether the event plays until the program stops it or sets a parameter.</summary>
    public bool IsEndless => IsLoop || Parts.Any(static part => part.RepeatCondition != null) || Song?.Parts.Any(static part => part.Jumps.Count > 0) == true;

    /// <summary>Whether the event has no sound of its own: it only affects the buses, or plays a clip that the program supplies.</summary>
    public bool IsSilent => Template.BusEffects != BusEffects.None || Template.HasSlot;
}
