using System.Collections.Generic;

namespace GameEngine;

/// <summary>The output of a <see cref="SoundRenderer"/>, with its markers and end in time order.</summary>
public sealed record SoundRecording(AudioClip Clip, IReadOnlyList<(double Seconds, string Text)> Notes)
{
    /// <summary>Whether the event came to its end by itself.</summary>
    public bool HasEnded { get; init; }
}
