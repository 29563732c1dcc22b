namespace Tech.FMOD.Settings;

/// <summary>The audio settings for iOS devices. Not used at present.</summary>
public sealed class FMODiOSSettings : FMODPlatformSettings;
