using System.Collections.Generic;

namespace GameEngine;

/// <summary>A stretch of an event's timeline. Sounds that began in it ring on after its end.</summary>
public sealed class BankPart
{
    /// <summary>In frames of <see cref="BankFile.Frequency"/>, like all times on a timeline.</summary>
    public int Length { get; init; }

    /// <summary>Ends as soon as the sounds chosen at its start have ended; the length is then that of the longest choice.</summary>
    public bool FitsSounds { get; init; }

    /// <summary>In order of their time.</summary>
    public IReadOnlyList<BankMarker> Markers { get; init; } = [];

    /// <summary>In order of their time.</summary>
    public IReadOnlyList<BankCue> Cues { get; init; } = [];

    /// <summary>Tested in this order at the end; if none holds, the next part follows.</summary>
    public IReadOnlyList<BankJump> Jumps { get; init; } = [];
}
