using GameEngine;

namespace Tech.FMOD.Settings;

/// <summary>The audio settings for desktop systems.</summary>
public sealed class FMODStandaloneSettings : IFMODSettings
{
    public int GetNumRealChannels() => 32;

    public int GetNumVirtualChannels() => 128;

    public int GetSampleRate() => 0;

    public SoundSpeakerMode GetSpeakerMode() => SoundSpeakerMode.STEREO;
}
