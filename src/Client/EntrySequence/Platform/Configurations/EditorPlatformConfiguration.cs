using Client.EntrySequence.Platform.Factories;
using Velmont.Wrenfold.Shared.Build;

namespace Client.EntrySequence.Platform.Configurations;

/// <summary>The platform configuration for running inside an editor. Not used at present.</summary>
public sealed class EditorPlatformConfiguration(BuildPlatform platform) : PlatformConfiguration
{
    public BuildPlatform Platform { get; } = platform;

    public override bool AlwaysShowDebugMenu => true;

    public override bool ForceCheckBranchName => true;

    public override bool AllowQuit => true;

    public override IPlatformFactory Factory { get; } = new EditorPlatformFactory(platform);
}
