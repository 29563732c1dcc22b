using System.Numerics;

namespace GameEngine;

/// <summary>The state that the <see cref="Crowd"/> keeps for each agent.</summary>
internal sealed class CrowdState
{
    /// <summary>The time for which the agent has had no straight way to its next corner.</summary>
    public float LostSeconds;

    /// <summary>The time for which the agent has been blocked, less the time for which it has moved freely since then.</summary>
    public float BlockedSeconds;

    /// <summary>The time for which the agent still ignores other agents and obstacles, because it was blocked for too long.</summary>
    public float PassingSeconds;

    /// <summary>The navmesh version when the agent last followed its path, or -1 if it has not begun to.</summary>
    public int GroundVersion = -1;

    /// <summary>The agent's position in the x-z plane at the start of this frame.</summary>
    public Vector2 Position;

    /// <summary>The agent's velocity in the previous frame.</summary>
    public Vector2 Velocity;

    /// <summary>The agent's preferred velocity, without avoidance.</summary>
    public Vector2 PreferredVelocity;

    /// <summary>Whether the edge of the navmesh deflected the agent's last step.</summary>
    public bool IsAlongWall;

    /// <summary>Resets the state that belongs to a path.</summary>
    public void Reset()
    {
        LostSeconds = 0;
        BlockedSeconds = 0;
        PassingSeconds = 0;
        GroundVersion = -1;
    }
}
