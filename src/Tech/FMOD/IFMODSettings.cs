using GameEngine;

namespace Tech.FMOD.Settings;

/// <summary>How much the sound of one platform may mix.</summary>
public interface IFMODSettings
{
    int GetNumRealChannels();

    int GetNumVirtualChannels();

    /// <summary>0 leaves it to the sound engine.</summary>
    int GetSampleRate();

    SoundSpeakerMode GetSpeakerMode();
}
