using System.Numerics;
using GameEngine;

namespace Client.Physicals;

/// <summary>Finds the collider that contains a point, by counting the surfaces on a line to the point and back.</summary>
public static class CollisionTest
{
    private const int Mask = 1 << (int)Layers.Default | 1 << (int)Layers.IgnoreRaycast | 1 << (int)Layers.Water;

    /// <summary>The distance behind a surface at which the next cast begins, in metres.</summary>
    private const float Beyond = 0.01f;

    /// <param name="start">A point outside of all colliders.</param>
    public static Collider? GetCollider(Vector3 start, Vector3 goal)
    {
        // A cast does not hit a collider in which it starts. A collider around the goal is therefore crossed only on the way there, and all others
        // both ways.
        var crossings = Cross(start, goal, out var found) + Cross(goal, start, out _);
        return crossings % 2 == 1 ? found : null;
    }

    private static int Cross(Vector3 from, Vector3 to, out Collider? last)
    {
        last = null;
        var count = 0;
        var way = to - from;
        while (Vector3.Dot(to - from, way) > 0 && Physics.LineCast(from, to, out var hit, Mask))
        {
            from = hit.Point + Vector3.Normalize(way) * Beyond;
            last = hit.Collider;
            count++;
        }

        return count;
    }
}
