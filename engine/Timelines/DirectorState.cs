namespace GameEngine;

/// <summary>What a <see cref="TimelineDirector"/> is doing.</summary>
public enum DirectorState
{
    Stopped,
    Playing,

    /// <summary>Set only by <see cref="TimelineDirector.Pause"/>, so that code which resumes paused directors cannot restart a finished one.</summary>
    Paused,
}
