using GameEngine;
using Tech.FMOD.Settings;

namespace Tech.FMOD.Plugins;

/// <summary>The audio plug-in of iOS devices, which needs no initialisation. Not used at present.</summary>
public sealed class FMODiOSPlugin : IFMODPlugin
{
    public IFMODSettings Settings { get; } = new FMODiOSSettings();

    public void PreInitialise()
    {
    }

    public void Initialise()
    {
    }

    public void SetAdvancedSettings(SoundAdvancedSettings advancedSettings, int numRealChannels) =>
        advancedSettings.MaximumCodecs = numRealChannels;

    public IFMODSettings GetSettings() => Settings;
}
