namespace GameEngine;

/// <summary>The sample formats of sounds that the program supplies.</summary>
public enum SoundFormat
{
    PCMFLOAT = 5,
}
