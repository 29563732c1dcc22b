namespace GameEngine;

/// <summary>Ties a root track of a timeline to the thing that it acts on.</summary>
public sealed class TimelineOutput(TimelineTrack track)
{
    public TimelineTrack Track { get; } = track;

    /// <summary>May change while the timeline plays. A scene object stands for its animator.</summary>
    public EngineObject? Target { get; set; }
}
