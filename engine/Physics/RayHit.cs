using System.Numerics;

namespace GameEngine;

/// <summary>Where a ray met a collider.</summary>
/// <param name="Point">In the world.</param>
/// <param name="Normal">Away from the surface, length 1.</param>
/// <param name="Distance">From the ray's start.</param>
/// <param name="Collider">What was hit.</param>
public readonly record struct RayHit(Vector3 Point, Vector3 Normal, float Distance, Collider Collider);
