using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace Client.Physicals;

/// <summary>When a timeline plays a movement, in seconds of its time.</summary>
internal sealed record TimelineAnim(double Start, double Duration, double End, AnimationClip? AnimationClip)
{
    public static List<TimelineAnim> Of(TimelineTrack? track, Func<TimelineClip, AnimationClip?> movementOf) =>
        [.. (track?.Clips ?? []).Select(clip => new TimelineAnim(clip.Start, clip.Duration, clip.End, movementOf(clip)))];
}
