namespace GameEngine;

/// <summary>The loudspeakers that are mixed for.</summary>
public enum SoundSpeakerMode
{
    DEFAULT = 0,
    STEREO = 3,
}
