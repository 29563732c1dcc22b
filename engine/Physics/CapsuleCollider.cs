using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A capsule collider, upright by default.</summary>
public sealed class CapsuleCollider : Collider
{
    public Vector3 Centre { get; set => Set(ref field, value); }

    public float Radius { get; set => Set(ref field, value); } = 0.5f;

    /// <summary>From tip to tip.</summary>
    public float Height { get; set => Set(ref field, value); } = 2;

    public CapsuleAxis Axis { get; set => Set(ref field, value); } = CapsuleAxis.Y;

    private protected override RoundedBox ComputeShape(Transform place)
    {
        var scale = Vector3.Abs(place.Scale);
        var (along, length, width) = Axis switch
        {
            CapsuleAxis.X => (place.Right, scale.X, MathF.Max(scale.Y, scale.Z)),
            CapsuleAxis.Z => (place.Forward, scale.Z, MathF.Max(scale.X, scale.Y)),
            _ => (place.Up, scale.Y, MathF.Max(scale.X, scale.Z)),
        };
        var radius = MathF.Abs(Radius) * width;
        var rod = MathF.Max(0, MathF.Abs(Height) * length / 2 - radius);
        return new RoundedBox(place.PointToWorld(Centre), default, along * rod, default, radius);
    }
}
