using Tech.FMOD.Settings;

namespace Tech.FMOD.Plugins;

/// <summary>The desktop audio plug-in, which needs no initialisation.</summary>
public sealed class FMODStandalonePlugin() : FMODPlatformPlugin(new FMODStandaloneSettings());
