namespace GameEngine;

/// <summary>What a <see cref="TimelineClip"/> goes on to show until the next clip of its track.</summary>
public enum ClipAfterEnd
{
    Nothing,

    /// <summary>The last pose is held.</summary>
    Hold,
    Loop,
}
