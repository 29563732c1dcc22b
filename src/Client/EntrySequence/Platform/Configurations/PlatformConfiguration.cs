using Client.EntrySequence.Platform.Factories;

namespace Client.EntrySequence.Platform.Configurations;

/// <summary>The settings that depend on the build's target platform.</summary>
public abstract class PlatformConfiguration
{
    /// <summary>Whether the debug menu is enabled whatever the build configuration says.</summary>
    /// <remarks>It has no effect at present, because release builds never create the menu, and all others enable it.</remarks>
    public virtual bool AlwaysShowDebugMenu => false;

    /// <summary>Whether a missing branch name is read from source control. Not used at present.</summary>
    public abstract bool ForceCheckBranchName { get; }

    /// <summary>Whether the program offers to quit.</summary>
    public virtual bool AllowQuit => false;

    public abstract IPlatformFactory Factory { get; }
}
