/*
 * Supplies the iOS service factory and keeps the other inherited defaults, so no way to quit is
 * offered.
 */
using Client.EntrySequence.Platform.Factories;

namespace Client.EntrySequence.Platform.Configurations;

/// <summary>The platform configuration for iOS.</summary>
public sealed class IOSPlatformConfiguration : PlatformConfiguration
{
    public override bool ForceCheckBranchName => false;

    public override IPlatformFactory Factory { get; } = new IOSPlatformFactory();
}
