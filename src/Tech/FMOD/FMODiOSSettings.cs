namespace Tech.FMOD.Settings;

/// <summary>The audio settings for iOS devices.</summary>
public sealed class FMODiOSSettings : FMODPlatformSettings;
