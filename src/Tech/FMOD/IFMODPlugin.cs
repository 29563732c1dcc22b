/*
 * Lets calling code prepare audio and obtain mixer settings through one type, whatever the
 * platform's plug-in.
 */
using GameEngine;
using Tech.FMOD.Settings;

namespace Tech.FMOD.Plugins;

/// <summary>The platform-specific part of audio initialisation.</summary>
public interface IFMODPlugin
{
    void PreInitialise();

    void Initialise();

    void SetAdvancedSettings(SoundAdvancedSettings advancedSettings, int numRealChannels);

    IFMODSettings GetSettings();
}
