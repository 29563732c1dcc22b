using System.Collections.Generic;

namespace GameEngine;

/// <summary>A section of an event's timeline. Sounds that start in it may continue after its end.</summary>
public sealed record BankPart
{
    /// <summary>The length in frames of <see cref="BankFile.Frequency"/>, like all times on a timeline.</summary>
    public int Length { get; init; }

    /// <summary>Whether the part ends together with the sounds that it plays. Its length is then that of the longest possible sound.</summary>
    public bool FitsSounds { get; init; }

    /// <summary>The markers, ordered by time.</summary>
    public IReadOnlyList<BankMarker> Markers { get; init; } = [];

    /// <summary>The cues, ordered by time.</summary>
    public IReadOnlyList<BankCue> Cues { get; init; } = [];

    /// <summary>The jumps at the end of the part. The first one whose conditions are met is taken, or else the next part follows.</summary>
    public IReadOnlyList<BankJump> Jumps { get; init; } = [];
}
