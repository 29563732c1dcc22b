namespace GameEngine;

/// <summary>What an instance of an event does.</summary>
public enum SoundPlaybackState
{
    PLAYING = 0,
    SUSTAINING = 1,
    STOPPED = 2,
    STARTING = 3,
    STOPPING = 4,
}
