using System.Numerics;

namespace GameEngine;

/// <summary>Something that stands on the walkable ground and is walked round.</summary>
public sealed class NavObstacle : Component
{
    public NavObstacleShape Shape { get; set; } = NavObstacleShape.Capsule;

    public Vector3 Centre { get; set; }

    /// <summary>Of a box.</summary>
    public Vector3 Size { get; set; } = Vector3.One;

    /// <summary>Of a capsule.</summary>
    public float Radius { get; set; } = 0.5f;

    /// <summary>Of a capsule, from tip to tip.</summary>
    public float Height { get; set; } = 2;

    /// <summary>Whether the obstacle closes the ground below it, so that paths lead round it.</summary>
    public bool Carves { get; set; }

    /// <summary>Whether it does so only while it stands still.</summary>
    public bool CarvesOnlyAtRest { get; set; } = true;
}
