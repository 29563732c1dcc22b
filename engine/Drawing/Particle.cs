using System.Numerics;

namespace GameEngine;

/// <summary>One living particle.</summary>
public record struct Particle
{
    /// <summary>In world space, or relative to the system's object if the system is local.</summary>
    public Vector3 Position;
    public Vector3 Velocity;
    public Color StartColor;
    public float StartSize;

    /// <summary>Degrees about the line of sight.</summary>
    public float Rotation;

    /// <summary>Degrees a second.</summary>
    public float Spin;

    /// <summary>The total lifetime in seconds.</summary>
    public float Lifetime;

    /// <summary>The remaining lifetime in seconds.</summary>
    public float Remaining;
}
