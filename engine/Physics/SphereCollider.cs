using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A sphere collider. With a non-uniform scale, the largest axis determines its radius.</summary>
public sealed class SphereCollider : Collider
{
    public Vector3 Centre { get; set => Set(ref field, value); }

    public float Radius { get; set => Set(ref field, value); } = 0.5f;

    private protected override RoundedBox ComputeShape(Transform transform)
    {
        var scale = Vector3.Abs(transform.Scale);
        var maxScale = MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
        return new RoundedBox(transform.PointToWorld(Centre), default, default, default, MathF.Abs(Radius) * maxScale);
    }
}
