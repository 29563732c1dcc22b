using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A group of tracks, which has no effect of its own.</summary>
public sealed class GroupTrack(IReadOnlyList<TimelineTrack> tracks) : TimelineTrack
{
    public IReadOnlyList<TimelineTrack> Tracks { get; } = tracks;

    public override double End
    {
        get
        {
            var end = base.End;
            for (var i = 0; i < Tracks.Count; i++)
                end = Math.Max(end, Tracks[i].End);
            return end;
        }
    }
}
