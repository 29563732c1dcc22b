namespace GameEngine;

/// <summary>The ways in which a <see cref="TimelineDirector"/> behaves at the end of its timeline.</summary>
public enum TimelineEnd
{
    /// <summary>The timeline stops.</summary>
    Stop,

    /// <summary>The timeline holds its last frame.</summary>
    Hold,

    /// <summary>The timeline starts again.</summary>
    Loop,
}
