using Tech.FMOD.Settings;

namespace Tech.FMOD.Plugins;

/// <summary>The audio plug-in of iOS devices, which needs no initialisation. Not used at present.</summary>
public sealed class FMODiOSPlugin() : FMODPlatformPlugin(new FMODiOSSettings());
