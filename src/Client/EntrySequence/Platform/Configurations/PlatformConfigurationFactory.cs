/*
 * Picks the platform configuration for a build target, and with it the factory of the platform's
 * services.
 */
using System;
using Velmont.Wrenfold.Shared.Build;

namespace Client.EntrySequence.Platform.Configurations;

/// <summary>Creates the configuration of a target platform.</summary>
public static class PlatformConfigurationFactory
{
    /// <summary>
    /// Mac shares the desktop class with both Windows targets, so BuildPlatform.Mac gives a
    /// WindowsPlatformConfiguration. A target without an arm throws.
    /// </summary>
    public static PlatformConfiguration Create(BuildPlatform platform) => platform switch
    {
        BuildPlatform.Mac or BuildPlatform.Windows or BuildPlatform.Windows64 => new WindowsPlatformConfiguration(),
        BuildPlatform.Android => new AndroidPlatformConfiguration(),
        BuildPlatform.iOS => new IOSPlatformConfiguration(),
        _ => throw new ArgumentOutOfRangeException(nameof(platform), platform, null),
    };

    /// <summary>Not used at present.</summary>
    public static bool IsEditor() => false;
}
