using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace Client.Physicals;

/// <summary>An animation clip on a timeline, with its times in seconds.</summary>
internal sealed record TimelineAnim(double Start, double Duration, double End, AnimationClip? AnimationClip)
{
    public static List<TimelineAnim> Of(TimelineTrack? track, Func<TimelineClip, AnimationClip?> clipOf) =>
        [.. (track?.Clips ?? []).Select(clip => new TimelineAnim(clip.Start, clip.Duration, clip.End, clipOf(clip)))];
}
