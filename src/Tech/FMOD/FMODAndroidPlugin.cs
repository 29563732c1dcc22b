using GameEngine;
using Tech.Engine.Java;
using Tech.FMOD.Settings;

namespace Tech.FMOD.Plugins;

/// <summary>The audio plug-in of Android devices, whose sound engine needs the program's activity.</summary>
public sealed class FMODAndroidPlugin : IFMODPlugin
{
    private const string SoundEngineClass = "org.fmod.FMOD";

    public IFMODSettings Settings { get; } = new FMODAndroidSettings();

    public void PreInitialise()
    {
        using var activity = JavaMachine.CurrentActivity();
        using var soundEngine = JavaMachine.FindClass(SoundEngineClass);
        soundEngine.Call("init", activity);
    }

    public void Initialise()
    {
    }

    public void SetAdvancedSettings(SoundAdvancedSettings advancedSettings, int numRealChannels) =>
        advancedSettings.MaximumCodecs = numRealChannels;

    public IFMODSettings GetSettings() => Settings;
}
