namespace GameEngine;

/// <summary>The connection between a timeline track and its target.</summary>
public sealed class TimelineOutput(TimelineTrack track)
{
    public TimelineTrack Track { get; } = track;

    /// <summary>The object that the track controls. It may change while the timeline plays.</summary>
    public EngineObject? Target { get; set; }
}
