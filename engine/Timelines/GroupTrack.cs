using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Holds tracks together; it does nothing itself.</summary>
public sealed class GroupTrack(IReadOnlyList<TimelineTrack> tracks) : TimelineTrack
{
    public IReadOnlyList<TimelineTrack> Tracks { get; } = tracks;

    public override double End
    {
        get
        {
            var end = base.End;
            foreach (var track in Tracks)
                end = Math.Max(end, track.End);
            return end;
        }
    }
}
