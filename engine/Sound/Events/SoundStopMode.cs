namespace GameEngine;

/// <summary>The ways to stop an event instance.</summary>
public enum SoundStopMode
{
    ALLOWFADEOUT = 0,
    IMMEDIATE = 1,
}
