using System.Numerics;

namespace GameEngine;

/// <summary>The crowd's per-agent state between frames.</summary>
internal sealed class CrowdState
{
    /// <summary>Seconds for which the next corner was out of sight.</summary>
    public float LostSeconds;

    /// <summary>Seconds for which others have kept the agent from walking.</summary>
    public float BlockedSeconds;

    /// <summary>The navmesh version for which the path was found.</summary>
    public int GroundVersion = -1;

    /// <summary>Where the agent stands this frame, seen from above.</summary>
    public Vector2 Position;

    /// <summary>The agent's velocity in the previous frame.</summary>
    public Vector2 Velocity;

    /// <summary>The agent's preferred velocity, without avoidance.</summary>
    public Vector2 PreferredVelocity;

    public void Reset()
    {
        LostSeconds = 0;
        BlockedSeconds = 0;
        GroundVersion = -1;
    }
}
