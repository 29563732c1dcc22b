using System;

namespace GameEngine;

/// <summary>A stretch of a track during which an asset acts; current from its start up to but not including its end.</summary>
public sealed class TimelineClip(ClipAsset? asset, double start, double duration)
{
    public string DisplayName { get; set; } = "";

    /// <summary>In seconds of the timeline.</summary>
    public double Start { get; set; } = start;

    public double Duration { get; set; } = duration;

    public double End => Start + Duration;

    public ClipAsset? Asset { get; set; } = asset;

    /// <summary>The animation that the clip plays, or null.</summary>
    public AnimationClip? AnimationClip => (Asset as AnimationClipAsset)?.Clip;

    /// <summary>Seconds in which the weight rises from 0 to 1. Where clips overlap, they blend over the whole overlap instead.</summary>
    public double EaseIn { get; set; }

    /// <summary>Seconds in which the weight falls back to 0.</summary>
    public double EaseOut { get; set; }

    /// <summary>What the clip shows after its end.</summary>
    public ClipAfterEnd AfterEnd { get; set; }

    /// <summary>The weight at a time, between the neighbours on the track.</summary>
    internal float WeightAt(double time, TimelineClip? before, TimelineClip? after)
    {
        var rise = before != null && before.End > Start ? before.End - Start : EaseIn;
        var fall = after != null && after.Start < End ? End - after.Start : EaseOut;
        return Ease(time - Start, rise) * Ease(End - time, fall);
    }

    private static float Ease(double passed, double length)
    {
        if (length <= 0)
            return 1;
        var share = (float)Math.Clamp(passed / length, 0, 1);
        return share * share * (3 - 2 * share);
    }
}
