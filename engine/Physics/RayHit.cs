using System.Numerics;

namespace GameEngine;

/// <summary>The result of a ray cast that hit a collider.</summary>
/// <param name="Point">The hit point in world space.</param>
/// <param name="Normal">The surface's normal in world space.</param>
/// <param name="Distance">The distance from the ray's origin.</param>
/// <param name="Collider">The collider that was hit.</param>
public readonly record struct RayHit(Vector3 Point, Vector3 Normal, float Distance, Collider Collider);
