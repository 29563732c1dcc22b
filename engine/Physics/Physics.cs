using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Queries on the colliders of all loaded scenes, always at their current positions.</summary>
/// <remarks>Triggers are hit like all others; a collider in which the ray starts is not.</remarks>
public static class Physics
{
    /// <summary>The nearest collider on one of the layers that the ray meets.</summary>
    public static bool RayCast(Ray ray, out RayHit hit, float range = float.PositiveInfinity, int mask = -1)
    {
        hit = default;
        if (!TryNormalize(ref ray, range))
            return false;
        var found = false;
        var probe = new BoxProbe(ray.Origin, ray.Direction);
        foreach (var collider in PhysicsModule.Current.Colliders.All)
        {
            if (!IsMet(collider, mask, probe, range) || !collider.Cast(ray, range, out var next))
                continue;
            found = true;
            hit = next;
            range = next.Distance;
        }

        return found;
    }

    /// <summary>All colliders that the ray meets, nearest first.</summary>
    public static List<RayHit> RayCastAll(Ray ray, float range = float.PositiveInfinity, int mask = -1)
    {
        var hits = new List<RayHit>();
        if (!TryNormalize(ref ray, range))
            return hits;
        var probe = new BoxProbe(ray.Origin, ray.Direction);
        foreach (var collider in PhysicsModule.Current.Colliders.All)
        {
            if (IsMet(collider, mask, probe, range) && collider.Cast(ray, range, out var hit))
                hits.Add(hit);
        }

        hits.Sort(static (a, b) => a.Distance != b.Distance
            ? a.Distance.CompareTo(b.Distance)
            : a.Collider.Id.CompareTo(b.Collider.Id));
        return hits;
    }

    /// <summary>The nearest collider between two points.</summary>
    public static bool LineCast(Vector3 from, Vector3 to, out RayHit hit, int mask = -1)
    {
        var way = to - from;
        return RayCast(new Ray(from, way), out hit, way.Length(), mask);
    }

    /// <summary>Normalises a ray; false if it is degenerate.</summary>
    internal static bool TryNormalize(ref Ray ray, float range)
    {
        var length = ray.Direction.Length();
        if (!float.IsFinite(length) || !float.IsFinite(ray.Origin.LengthSquared()) || float.IsNaN(range))
        {
            PhysicsModule.Current.ReportInvalidQuery("A ray");
            return false;
        }

        if (length == 0)
            return false;
        ray = ray with { Direction = ray.Direction / length };
        return true;
    }

    private static bool IsMet(Collider collider, int mask, in BoxProbe probe, float range) =>
        (mask >> collider.SceneObject.Layer & 1) != 0 && probe.Intersects(collider.Bounds, range);
}
