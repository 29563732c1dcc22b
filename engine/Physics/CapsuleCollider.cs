/*
 * Turns a capsule's settings into a world-space segment with a radius, which Collider keeps until
 * Set or a transform change makes it stale.
 */
using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A capsule collider, upright by default.</summary>
public sealed class CapsuleCollider : Collider
{
    public Vector3 Centre { get; set => Set(ref field, value); }

    public float Radius { get; set => Set(ref field, value); } = 0.5f;

    /// <summary>The total height, including both rounded ends.</summary>
    public float Height { get; set => Set(ref field, value); } = 2;

    public CapsuleAxis Axis { get; set => Set(ref field, value); } = CapsuleAxis.Y;

    private protected override RoundedBox ComputeShape(Transform transform)
    {
        var scale = Vector3.Abs(transform.Scale);
        // The larger of the two cross scales sets the width, so the capsule stays round under
        // uneven scaling.
        var (axis, lengthScale, widthScale) = Axis switch
        {
            CapsuleAxis.X => (transform.Right, scale.X, MathF.Max(scale.Y, scale.Z)),
            CapsuleAxis.Z => (transform.Forward, scale.Z, MathF.Max(scale.X, scale.Y)),
            _ => (transform.Up, scale.Y, MathF.Max(scale.X, scale.Z)),
        };
        var radius = MathF.Abs(Radius) * widthScale;
        // The rounded ends count towards the height: at unit scale, height 2 and radius 0.5 leave
        // 0.5. A height below the diameter gives a sphere.
        var halfLength = MathF.Max(0, MathF.Abs(Height) * lengthScale / 2 - radius);
        return new RoundedBox(transform.PointToWorld(Centre), default, axis * halfLength, default, radius);
    }
}
