namespace GameEngine;

/// <summary>The ways in which a <see cref="TimelineClip"/> fills the gap between its end and the next clip of its track.</summary>
public enum ClipAfterEnd
{
    /// <summary>The clip has no effect after its end.</summary>
    Nothing,

    /// <summary>The clip holds its last pose.</summary>
    Hold,

    /// <summary>The clip starts again.</summary>
    Loop,
}
