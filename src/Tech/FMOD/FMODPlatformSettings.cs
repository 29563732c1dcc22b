using GameEngine;

namespace Tech.FMOD.Settings;

/// <summary>The audio settings that all platforms share.</summary>
public abstract class FMODPlatformSettings : IFMODSettings
{
    public int GetNumRealChannels() => 32;

    public int GetNumVirtualChannels() => 128;

    public int GetSampleRate() => 0;

    public SoundSpeakerMode GetSpeakerMode() => SoundSpeakerMode.STEREO;
}
