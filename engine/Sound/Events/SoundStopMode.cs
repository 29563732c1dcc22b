namespace GameEngine;

/// <summary>How an instance ends when it is told to.</summary>
public enum SoundStopMode
{
    ALLOWFADEOUT = 0,
    IMMEDIATE = 1,
}
