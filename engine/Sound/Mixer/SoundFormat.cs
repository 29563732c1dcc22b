namespace GameEngine;

/// <summary>How the samples of a supplied sound are written.</summary>
public enum SoundFormat
{
    PCMFLOAT = 5,
}
