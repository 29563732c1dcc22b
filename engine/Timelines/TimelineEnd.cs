namespace GameEngine;

/// <summary>What a <see cref="TimelineDirector"/> does at the end of its timeline.</summary>
public enum TimelineEnd
{
    Stop,

    /// <summary>Holds the last frame.</summary>
    Hold,
    Loop,
}
