using GameEngine;
using Tech.FMOD.Settings;

namespace Tech.FMOD.Plugins;

/// <summary>What the start of the sound does differently on each platform.</summary>
public interface IFMODPlugin
{
    void PreInitialise();

    void Initialise();

    void SetAdvancedSettings(SoundAdvancedSettings advancedSettings, int numRealChannels);

    IFMODSettings GetSettings();
}
