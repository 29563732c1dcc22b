namespace GameEngine;

/// <summary>A clip of a timeline that is being played.</summary>
internal sealed class ClipRun(TimelineClip clip, Playable playable)
{
    public TimelineClip Clip { get; } = clip;

    public Playable Playable { get; } = playable;

    /// <summary>Whether the behaviour was last told to play.</summary>
    public bool IsPlaying { get; set; }

    /// <summary>Whether it was told to pause only because the director paused.</summary>
    public bool IsInterrupted { get; set; }

    /// <summary>Whether the clip is included in an evaluation. A clip that a slow frame would skip is included once.</summary>
    public bool IsCurrent(double from, double to, bool stepsOver) =>
        (Clip.Start <= to && to < Clip.End) || (stepsOver && Clip.Start >= from && Clip.End <= to);
}
