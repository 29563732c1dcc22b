using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A row of clips and markers that act on one target. Derive from it to make a new kind of track.</summary>
public abstract class TimelineTrack : EngineObject
{
    private readonly List<TimelineClip> _clips = [];
    private readonly List<SignalMarker> _markers = [];

    /// <summary>In the order of their starts.</summary>
    public IReadOnlyList<TimelineClip> Clips => _clips;

    /// <summary>In the order of their times.</summary>
    public IReadOnlyList<SignalMarker> Markers => _markers;

    /// <summary>The default asset type of this track's clips; null if they have no asset.</summary>
    public virtual Type? ClipType => null;

    /// <summary>A muted track takes no part.</summary>
    public bool IsMuted { get; set; }

    /// <summary>When the last clip or marker has passed, in seconds.</summary>
    public virtual double End
    {
        get
        {
            var end = _markers.Count > 0 ? _markers[^1].Time : 0;
            foreach (var clip in _clips)
                end = Math.Max(end, clip.End);
            return end;
        }
    }

    /// <summary>Adds a clip behind those that start no later.</summary>
    public TimelineClip AddClip(ClipAsset? asset, double start, double duration, string name = "")
    {
        var clip = new TimelineClip(asset, start, duration) { DisplayName = name };
        _clips.Insert(_clips.FindLastIndex(other => other.Start <= start) + 1, clip);
        return clip;
    }

    public void RemoveClip(TimelineClip clip) => _clips.Remove(clip);

    public void AddMarker(double time, string name) =>
        _markers.Insert(_markers.FindLastIndex(other => other.Time <= time) + 1, new SignalMarker(time, name));

    /// <summary>Makes what mixes the track's clips, with an input for each. Runs once for each graph.</summary>
    /// <param name="graph">The graph that is being built.</param>
    /// <param name="owner">The object of the director.</param>
    /// <param name="inputCount">The number of clips.</param>
    public virtual Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) =>
        Playable.Create(graph, new TimelineBehaviour(), inputCount);
}
