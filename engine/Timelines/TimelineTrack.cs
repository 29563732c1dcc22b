using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>The base class of timeline tracks, which hold clips and markers for one target. Derive from it to add a new kind of track.</summary>
public abstract class TimelineTrack : EngineObject
{
    private readonly List<TimelineClip> _clips = [];
    private readonly List<SignalMarker> _markers = [];

    /// <summary>The clips, ordered by their start.</summary>
    public IReadOnlyList<TimelineClip> Clips => _clips;

    /// <summary>The markers, ordered by time.</summary>
    public IReadOnlyList<SignalMarker> Markers => _markers;

    /// <summary>The default asset type of the track's clips; null if they have no asset.</summary>
    public virtual Type? ClipType => null;

    /// <summary>The end of the last clip or marker, in seconds.</summary>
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

    /// <summary>Adds a clip. If others have the same start, it is inserted after them.</summary>
    public TimelineClip AddClip(ClipAsset? asset, double start, double duration, string name = "")
    {
        var clip = new TimelineClip(asset, start, duration) { DisplayName = name };
        _clips.Insert(_clips.FindLastIndex(other => other.Start <= start) + 1, clip);
        return clip;
    }

    public void RemoveClip(TimelineClip clip) => _clips.Remove(clip);

    public void AddMarker(double time, string name) =>
        _markers.Insert(_markers.FindLastIndex(other => other.Time <= time) + 1, new SignalMarker(time, name));

    /// <summary>Creates the playable that mixes the track's clips, with one input for each clip. It is called once for each graph.</summary>
    /// <param name="graph">The graph that is being built.</param>
    /// <param name="owner">The director's object.</param>
    /// <param name="inputCount">The number of clips.</param>
    public virtual Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) =>
        Playable.Create(graph, new TimelineBehaviour(), inputCount);
}
