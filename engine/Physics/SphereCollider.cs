using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A sphere collider. Under non-uniform scale it uses the largest axis.</summary>
public sealed class SphereCollider : Collider
{
    public Vector3 Centre { get; set => Set(ref field, value); }

    public float Radius { get; set => Set(ref field, value); } = 0.5f;

    private protected override RoundedBox ComputeShape(Transform place)
    {
        var scale = Vector3.Abs(place.Scale);
        var widest = MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
        return new RoundedBox(place.PointToWorld(Centre), default, default, default, MathF.Abs(Radius) * widest);
    }
}
