using GameEngine;

namespace Tech.FMOD.Settings;

/// <summary>A platform's mixer settings.</summary>
public interface IFMODSettings
{
    int GetNumRealChannels();

    int GetNumVirtualChannels();

    /// <summary>Returns the sample rate; 0 lets the sound engine choose.</summary>
    int GetSampleRate();

    SoundSpeakerMode GetSpeakerMode();
}
