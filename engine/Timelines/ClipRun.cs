namespace GameEngine;

/// <summary>The state of a <see cref="TimelineClip"/> while its timeline is playing.</summary>
internal sealed class ClipRun(TimelineClip clip, Playable playable)
{
    public TimelineClip Clip { get; } = clip;

    public Playable Playable { get; } = playable;

    /// <summary>Whether the clip's behaviour is playing.</summary>
    public bool IsPlaying { get; set; }

    /// <summary>Whether the behaviour was paused only because the director was paused or became inactive.</summary>
    public bool IsInterrupted { get; set; }

    /// <summary>Whether the clip has ended in the current evaluation.</summary>
    public bool HasJustEnded { get; set; }

    /// <summary>Whether the clip is part of an evaluation.</summary>
    /// <param name="from">The start of the evaluated time.</param>
    /// <param name="to">The end of the evaluated time.</param>
    /// <param name="includesSkipped">Whether to include a clip that is so short that it starts and ends within the evaluated time.</param>
    public bool IsCurrent(double from, double to, bool includesSkipped) =>
        (Clip.Start <= to && to < Clip.End) || (includesSkipped && Clip.Start >= from && Clip.End <= to);
}
