using Client.EntrySequence.Platform.Factories;

namespace Client.EntrySequence.Platform.Configurations;

/// <summary>All desktops.</summary>
public sealed class WindowsPlatformConfiguration : PlatformConfiguration
{
    public override bool ForceCheckBranchName => false;

    public override bool AllowQuit => true;

    public override IPlatformFactory Factory { get; } = new WindowPlatformFactory();
}
