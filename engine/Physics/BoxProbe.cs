using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A ray prepared for testing against many axis-aligned boxes.</summary>
internal readonly struct BoxProbe(Vector3 origin, Vector3 direction)
{
    private readonly Vector3 _origin = origin;

    // Replace zero with a tiny value, because zero times infinity would give NaN for a ray along a box's face.
    private readonly Vector3 _inverse = new(Inverse(direction.X), Inverse(direction.Y), Inverse(direction.Z));

    /// <summary>Whether the ray touches the box before that distance; it may start inside.</summary>
    public bool Intersects(in Bounds box, float range)
    {
        var a = (box.Min - _origin) * _inverse;
        var b = (box.Max - _origin) * _inverse;
        var near = Vector3.Min(a, b);
        var far = Vector3.Max(a, b);
        var enters = MathF.Max(MathF.Max(near.X, near.Y), MathF.Max(near.Z, 0));
        var leaves = MathF.Min(MathF.Min(far.X, far.Y), far.Z);
        return enters <= leaves && enters <= range;
    }

    private static float Inverse(float slope) => 1 / (MathF.Abs(slope) < 1e-20f ? 1e-20f : slope);
}
