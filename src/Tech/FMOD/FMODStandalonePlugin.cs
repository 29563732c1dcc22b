using GameEngine;
using Tech.FMOD.Settings;

namespace Tech.FMOD.Plugins;

/// <summary>The desktop audio plug-in, which needs no initialisation.</summary>
public sealed class FMODStandalonePlugin : IFMODPlugin
{
    public IFMODSettings Settings { get; } = new FMODStandaloneSettings();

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
