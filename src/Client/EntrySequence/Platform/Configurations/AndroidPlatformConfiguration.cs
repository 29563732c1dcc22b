/*
 * Pairs Android with its service factory and leaves AllowQuit at the inherited false, so the
 * program doesn't offer to quit.
 */
using Client.EntrySequence.Platform.Factories;

namespace Client.EntrySequence.Platform.Configurations;

/// <summary>The platform configuration for Android.</summary>
public sealed class AndroidPlatformConfiguration : PlatformConfiguration
{
    public override bool ForceCheckBranchName => false;

    public override IPlatformFactory Factory { get; } = new AndroidPlatformFactory();
}
