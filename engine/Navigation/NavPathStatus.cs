namespace GameEngine;

/// <summary>How far a path leads.</summary>
public enum NavPathStatus
{
    Complete = 0,

    /// <summary>To the reachable point nearest to the goal.</summary>
    Partial = 1,

    Invalid = 2,
}
