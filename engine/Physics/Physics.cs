using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Ray casts against the 3D colliders of all loaded scenes, at their current positions.</summary>
/// <remarks>Triggers are hit too. Surfaces are hit only from their front, so a ray that starts inside a solid leaves it without a hit.</remarks>
public static class Physics
{
    /// <summary>Finds the nearest collider that a ray hits.</summary>
    /// <param name="ray">The ray, of any length but 0.</param>
    /// <param name="hit">The nearest hit.</param>
    /// <param name="range">The maximum distance.</param>
    /// <param name="mask">A bit mask of the layers that can be hit.</param>
    public static bool RayCast(Ray ray, out RayHit hit, float range = float.PositiveInfinity, int mask = -1)
    {
        hit = default;
        if (!TryNormalize(ref ray, range))
            return false;
        var found = false;
        var boxProbe = new BoxProbe(ray.Origin, ray.Direction);
        foreach (var collider in PhysicsModule.Current.Colliders.All)
        {
            if (!MayHit(collider, mask, boxProbe, range) || !collider.Cast(ray, range, out var candidate))
                continue;
            found = true;
            hit = candidate;
            range = candidate.Distance;
        }

        return found;
    }

    /// <summary>Returns all colliders that a ray hits, nearest first.</summary>
    public static List<RayHit> RayCastAll(Ray ray, float range = float.PositiveInfinity, int mask = -1)
    {
        var hits = new List<RayHit>();
        if (!TryNormalize(ref ray, range))
            return hits;
        var boxProbe = new BoxProbe(ray.Origin, ray.Direction);
        foreach (var collider in PhysicsModule.Current.Colliders.All)
        {
            if (MayHit(collider, mask, boxProbe, range) && collider.Cast(ray, range, out var hit))
                hits.Add(hit);
        }

        hits.Sort(static (a, b) => a.Distance != b.Distance
            ? a.Distance.CompareTo(b.Distance)
            : a.Collider.Id.CompareTo(b.Collider.Id));
        return hits;
    }

    /// <summary>Finds the first collider on the line from one point to another.</summary>
    public static bool LineCast(Vector3 from, Vector3 to, out RayHit hit, int mask = -1)
    {
        var path = to - from;
        return RayCast(new Ray(from, path), out hit, path.Length(), mask);
    }

    /// <summary>Normalises a ray's direction. Returns false if that is impossible, and logs values that are not finite.</summary>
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

    private static bool MayHit(Collider collider, int mask, in BoxProbe boxProbe, float range) =>
        collider.SceneObject.IsInLayers(mask) && boxProbe.Intersects(collider.Bounds, range);
}
