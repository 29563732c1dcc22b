namespace GameEngine;

/// <summary>What a <see cref="TimelineDirector"/> is doing.</summary>
public enum DirectorState
{
    Stopped,
    Playing,

    /// <summary>Only after <see cref="TimelineDirector.Pause"/>: who resumes whatever is paused must not start a finished timeline again.</summary>
    Paused,
}
