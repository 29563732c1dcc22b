namespace GameEngine;

/// <summary>The kind of network connection that is available. It does not guarantee that any server is reachable.</summary>
public enum Reachability
{
    None = 0,

    /// <summary>Only a mobile network is available, where transfers may cost money.</summary>
    MobileData = 1,

    /// <summary>A wired or wireless network is available.</summary>
    LocalNetwork = 2,
}
