namespace GameEngine;

/// <summary>The playback states of a <see cref="TimelineDirector"/>.</summary>
public enum DirectorState
{
    Stopped,
    Playing,

    /// <summary>The director was paused by <see cref="TimelineDirector.Pause"/>. A finished one is stopped, so that nobody resumes it by mistake.</summary>
    Paused,
}
