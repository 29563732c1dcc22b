using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A particle of a <see cref="ParticleSystem"/>.</summary>
public record struct Particle
{
    /// <summary>The position in world space, or relative to the system's object if <see cref="ParticleSystem.IsLocal"/> is set.</summary>
    public Vector3 Position;

    public Vector3 Velocity;
    public Color StartColor;
    public float StartSize;

    /// <summary>The rotation in degrees: about the line of sight for a quad, and about two axes at once for a mesh.</summary>
    public float Rotation;

    /// <summary>The change of the rotation, in degrees per second.</summary>
    public float Spin;

    /// <summary>The total lifetime in seconds.</summary>
    public float Lifetime;

    /// <summary>The remaining lifetime in seconds.</summary>
    public float Remaining;

    /// <summary>The fraction of the lifetime that has passed.</summary>
    public readonly float Age => Math.Clamp(1 - Remaining / Lifetime, 0, 1);
}
