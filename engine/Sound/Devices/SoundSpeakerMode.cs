namespace GameEngine;

/// <summary>The speaker arrangements that a program can request.</summary>
public enum SoundSpeakerMode
{
    DEFAULT = 0,
    STEREO = 3,
}
