namespace GameEngine;

/// <summary>The result of a path search.</summary>
public enum NavPathStatus
{
    /// <summary>The path leads to the goal.</summary>
    Complete = 0,

    /// <summary>The path leads to the reachable point that is nearest to the goal.</summary>
    Partial = 1,

    /// <summary>There is no path.</summary>
    Invalid = 2,
}
