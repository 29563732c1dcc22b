/*
 * Casts rays in the mesh's local space through the triangle tree, then converts the hit to world
 * space.
 */
using System.Numerics;

namespace GameEngine;

/// <summary>A collider that rays hit on the front faces of a mesh. Overlap tests use the mesh's bounding box.</summary>
public sealed class MeshCollider : Collider
{
    public Mesh? Mesh { get; set => Set(ref field, value); }

    internal override bool Cast(in Ray ray, float range, out RayHit hit)
    {
        hit = default;
        if (Mesh == null || !Matrix4x4.Invert(Transform.ToWorld, out var toLocal))
            return false;
        // The local direction must stay unnormalised: at scale 2 it is 0.5 long, so a face 3 local
        // units away gives the world distance 6.
        var localRay = ray.Transformed(toLocal);
        if (!TriangleTree.Of(Mesh).Cast(localRay.Origin, localRay.Direction, range, out var distance, out var normal))
            return false;
        // The inverse transpose keeps the normal perpendicular to the surface under non-uniform
        // scale.
        normal = Vector3.Normalize(Vector3.TransformNormal(normal, Matrix4x4.Transpose(toLocal)));
        hit = new RayHit(ray.PointAt(distance), normal, distance, this);
        return true;
    }

    private protected override RoundedBox ComputeShape(Transform transform) => Mesh == null
        ? new RoundedBox(transform.Position, default, default, default, 0)
        : RoundedBox.Box(transform.ToWorld, Mesh.Bounds.Centre, Mesh.Bounds.Size);
}
