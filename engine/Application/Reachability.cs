namespace GameEngine;

/// <summary>Over what the machine could reach the internet. It says nothing about whether anybody answers.</summary>
public enum Reachability
{
    None = 0,

    /// <summary>Only over a mobile network, where transfers may cost money.</summary>
    MobileData = 1,

    LocalNetwork = 2,
}
