using System.Collections.Generic;

namespace GameEngine;

/// <summary>What a <see cref="SoundRenderer"/> heard, with the markers and the end in the order of their times.</summary>
public sealed record SoundRecording(AudioClip Clip, IReadOnlyList<(double Seconds, string Text)> Notes)
{
    /// <summary>Whether the event came to its end by itself.</summary>
    public bool HasEnded { get; init; }
}
