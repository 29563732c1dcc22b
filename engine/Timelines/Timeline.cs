using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A sequence of clips and markers at fixed times, arranged in tracks.</summary>
public sealed class Timeline(string name, IReadOnlyList<TimelineTrack> tracks) : EngineObject(name)
{
    /// <summary>The root tracks. A <see cref="GroupTrack"/> contains further ones.</summary>
    public IReadOnlyList<TimelineTrack> Tracks { get; } = tracks;

    /// <summary>The end of the last clip or marker, in seconds.</summary>
    public double Duration
    {
        get
        {
            var end = 0.0;
            for (var i = 0; i < Tracks.Count; i++)
                end = Math.Max(end, Tracks[i].End);
            return end;
        }
    }
}
