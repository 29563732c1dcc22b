namespace Tech.FMOD.Settings;

/// <summary>The audio settings for desktop systems.</summary>
public sealed class FMODStandaloneSettings : FMODPlatformSettings;
