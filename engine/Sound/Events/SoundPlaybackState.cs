namespace GameEngine;

/// <summary>The playback states of an event instance.</summary>
public enum SoundPlaybackState
{
    PLAYING = 0,
    SUSTAINING = 1,
    STOPPED = 2,
    STARTING = 3,
    STOPPING = 4,
}
