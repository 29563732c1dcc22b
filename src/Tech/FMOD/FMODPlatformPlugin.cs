/*
 * Keeps the settings that a platform's subclass passes in; of the interface's methods, a subclass
 * can override only PreInitialise.
 */
using GameEngine;
using Tech.FMOD.Settings;

namespace Tech.FMOD.Plugins;

/// <summary>The part of an audio plug-in that all platforms share.</summary>
public abstract class FMODPlatformPlugin(IFMODSettings settings) : IFMODPlugin
{
    public IFMODSettings Settings { get; } = settings;

    public virtual void PreInitialise()
    {
    }

    public void Initialise()
    {
    }

    /// <summary>
    /// Ties the codec limit to the real channels: 32 channels give 32.
    /// </summary>
    public void SetAdvancedSettings(SoundAdvancedSettings advancedSettings, int numRealChannels) =>
        advancedSettings.MaximumCodecs = numRealChannels;

    public IFMODSettings GetSettings() => Settings;
}
