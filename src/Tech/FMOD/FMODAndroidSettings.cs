namespace Tech.FMOD.Settings;

/// <summary>The audio settings for Android devices.</summary>
public sealed class FMODAndroidSettings : FMODPlatformSettings;
