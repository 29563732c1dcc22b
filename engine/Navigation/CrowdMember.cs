using System.Numerics;

namespace GameEngine;

/// <summary>What the crowd remembers of an agent from frame to frame.</summary>
internal sealed class CrowdMember
{
    /// <summary>Seconds for which the next corner was out of sight.</summary>
    public float Lost;

    /// <summary>Seconds for which others have kept the agent from walking.</summary>
    public float Held;

    /// <summary>The state of the ground for which the path was found.</summary>
    public int GroundVersion = -1;

    /// <summary>Where the agent stands this frame, seen from above.</summary>
    public Vector2 Place;

    /// <summary>How it moved in the frame before.</summary>
    public Vector2 Velocity;

    /// <summary>How it would walk if it were alone.</summary>
    public Vector2 Wish;

    public void Begin()
    {
        Lost = 0;
        Held = 0;
        GroundVersion = -1;
    }
}
