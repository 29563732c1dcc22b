/*
 * Turns a build configuration into its settings object; Profile shares the development settings,
 * so profiled builds also have cheats and asserts.
 */
using System;
using Velmont.Wrenfold.Shared.Build;

namespace Client.EntrySequence.Build;

/// <summary>Creates the settings of a build configuration.</summary>
public static class BuildConfigurationFactory
{
    /// <summary>
    /// A value without an arm throws rather than getting default settings.
    /// </summary>
    public static IBuildConfiguration Create(BuildConfiguration buildConfiguration) => buildConfiguration switch
    {
        BuildConfiguration.Release => new ReleaseBuildConfiguration(),
        BuildConfiguration.Debug or BuildConfiguration.Profile => new DebugBuildConfiguration(),
        _ => throw new ArgumentOutOfRangeException(nameof(buildConfiguration), buildConfiguration, null),
    };
}
