using System;
using System.Numerics;
using GameEngine;

namespace Client.Activities.Monster.Inputs;

/// <summary>Vector helpers for dragging and throwing spells.</summary>
internal static class SpellGeometry
{
    private const float Epsilon = 1e-5f;

    /// <summary>The vector at length 1, or zero for a vector without a direction.</summary>
    public static Vector3 DirectionOrZero(this Vector3 vector) => vector.Length() > Epsilon ? Vector3.Normalize(vector) : Vector3.Zero;

    public static Vector3 MoveTowards(Vector3 from, Vector3 to, float maxDistance) =>
        Vector3.Distance(from, to) <= maxDistance ? to : from + (to - from).DirectionOrZero() * maxDistance;

    /// <summary>The point at which a ray meets a plane, or null if it runs parallel to the plane or away from it.</summary>
    public static Vector3? HitPlane(this Ray ray, Vector3 pointOnPlane, Vector3 normal)
    {
        var approach = Vector3.Dot(ray.Direction, normal);
        if (MathF.Abs(approach) < Epsilon)
            return null;

        var distance = Vector3.Dot(pointOnPlane - ray.Origin, normal) / approach;
        return distance > 0 ? ray.PointAt(distance) : null;
    }
}
