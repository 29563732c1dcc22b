/*
 * Gives Windows and Mac builds their service factory and, unlike the mobile configurations, lets
 * the program offer to quit.
 */
using Client.EntrySequence.Platform.Factories;

namespace Client.EntrySequence.Platform.Configurations;

/// <summary>The platform configuration for all desktop systems.</summary>
public sealed class WindowsPlatformConfiguration : PlatformConfiguration
{
    public override bool ForceCheckBranchName => false;

    public override bool AllowQuit => true;

    public override IPlatformFactory Factory { get; } = new WindowPlatformFactory();
}
