using Tech.Engine.Java;
using Tech.FMOD.Settings;

namespace Tech.FMOD.Plugins;

/// <summary>The audio plug-in of Android devices, whose sound engine needs the program's activity.</summary>
public sealed class FMODAndroidPlugin() : FMODPlatformPlugin(new FMODAndroidSettings())
{
    private const string SoundEngineClass = "org.fmod.FMOD";

    public override void PreInitialise()
    {
        using var activity = JavaMachine.CurrentActivity();
        using var soundEngine = JavaMachine.FindClass(SoundEngineClass);
        soundEngine.Call("init", activity);
    }
}
