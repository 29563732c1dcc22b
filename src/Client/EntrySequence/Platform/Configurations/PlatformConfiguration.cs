using Client.EntrySequence.Platform.Factories;

namespace Client.EntrySequence.Platform.Configurations;

/// <summary>What depends on the kind of device that a build was made for.</summary>
public abstract class PlatformConfiguration
{
    /// <summary>Whether the debug menu is there even in a build for users.</summary>
    public virtual bool AlwaysShowDebugMenu => false;

    /// <summary>Whether a missing branch name is looked up in the sources.</summary>
    public abstract bool ForceCheckBranchName { get; }

    /// <summary>Whether the program offers to quit.</summary>
    public virtual bool AllowQuit => false;

    public abstract IPlatformFactory Factory { get; }
}
