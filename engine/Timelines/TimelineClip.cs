using System;

namespace GameEngine;

/// <summary>A clip on a timeline track, which plays an asset from its start until just before its end.</summary>
public sealed class TimelineClip(ClipAsset? asset, double start, double duration)
{
    public string DisplayName { get; set; } = "";

    /// <summary>The time on the timeline at which the clip starts, in seconds.</summary>
    public double Start { get; } = start;

    public double Duration { get; } = duration;

    public double End => Start + Duration;

    public ClipAsset? Asset { get; set; } = asset;

    /// <summary>The animation that the clip plays, or null if it plays something else.</summary>
    public AnimationClip? AnimationClip => (Asset as AnimationClipAsset)?.Clip;

    /// <summary>The time in seconds in which the weight rises from 0 to 1, unless the clip overlaps the previous one and blends with it.</summary>
    public double EaseIn { get; set; }

    /// <summary>The time in seconds in which the weight falls to 0 at the end, unless the clip overlaps the next one and blends with it.</summary>
    public double EaseOut { get; set; }

    /// <summary>The effect of an animation clip between its end and the next clip. Other tracks ignore it.</summary>
    public ClipAfterEnd AfterEnd { get; set; }

    /// <summary>Returns the weight at a time on the timeline.</summary>
    /// <param name="time">The time in seconds.</param>
    /// <param name="previous">The previous clip on the track, or null.</param>
    /// <param name="next">The next clip on the track, or null.</param>
    internal float WeightAt(double time, TimelineClip? previous, TimelineClip? next)
    {
        var easeIn = previous != null && previous.End > Start ? previous.End - Start : EaseIn;
        var easeOut = next != null && next.Start < End ? End - next.Start : EaseOut;
        return Ease(time - Start, easeIn) * Ease(End - time, easeOut);
    }

    private static float Ease(double elapsed, double length) => length <= 0 ? 1 : Smoothing.EaseInOut((float)Math.Clamp(elapsed / length, 0, 1));
}
