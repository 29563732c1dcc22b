namespace GameEngine;

/// <summary>Binds a timeline's root track to its target.</summary>
public sealed class TimelineOutput(TimelineTrack track)
{
    public TimelineTrack Track { get; } = track;

    /// <summary>May change while the timeline plays. A scene object stands for its animator.</summary>
    public EngineObject? Target { get; set; }
}
