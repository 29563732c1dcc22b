using System.Collections.Generic;

namespace GameEngine;

/// <summary>The output of a <see cref="SoundRenderer"/>.</summary>
/// <param name="Clip">The rendered sound.</param>
/// <param name="Markers">The event's markers by time, and "end" when the event has ended.</param>
public sealed record SoundRecording(AudioClip Clip, IReadOnlyList<(double Seconds, string Text)> Markers)
{
    /// <summary>Whether the event ended within the rendered time.</summary>
    public bool HasEnded { get; init; }
}
