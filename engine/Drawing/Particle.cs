using System.Numerics;

namespace GameEngine;

/// <summary>One living particle.</summary>
public record struct Particle
{
    /// <summary>In the world, or from the system's object where the system is local.</summary>
    public Vector3 Position;
    public Vector3 Velocity;
    public Color StartColor;
    public float StartSize;

    /// <summary>Degrees about the line of sight.</summary>
    public float Rotation;

    /// <summary>Degrees a second.</summary>
    public float Spin;

    /// <summary>Seconds of the whole life.</summary>
    public float Lifetime;

    /// <summary>Seconds still to live.</summary>
    public float Remaining;
}
