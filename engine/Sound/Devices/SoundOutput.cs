namespace GameEngine;

/// <summary>The outputs of the mixer.</summary>
public enum SoundOutput
{
    AUTODETECT = 0,
    NOSOUND = 2,
}
