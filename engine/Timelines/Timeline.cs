using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Things that happen at fixed times, sorted into tracks.</summary>
public sealed class Timeline(string name, IReadOnlyList<TimelineTrack> tracks) : EngineObject(name)
{
    /// <summary>The root tracks; a <see cref="GroupTrack"/> holds further ones.</summary>
    public IReadOnlyList<TimelineTrack> Tracks { get; } = tracks;

    /// <summary>When the last clip or marker has passed, in seconds.</summary>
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
