namespace GameEngine;

/// <summary>Where the mix goes.</summary>
public enum SoundOutput
{
    AUTODETECT = 0,
    NOSOUND = 2,
}
