namespace GameEngine;

/// <summary>The kind of network connection that is available. It does not guarantee that any server is reachable.</summary>
public enum Reachability
{
    None = 0,

    /// <summary>Only over a mobile network, where transfers may cost money.</summary>
    MobileData = 1,

    LocalNetwork = 2,
}
