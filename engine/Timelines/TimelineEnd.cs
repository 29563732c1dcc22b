namespace GameEngine;

/// <summary>What a <see cref="TimelineDirector"/> does at the end of its timeline.</summary>
public enum TimelineEnd
{
    Stop,

    /// <summary>Keeps showing the last picture.</summary>
    Hold,
    Loop,
}
