using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A ray that is prepared for tests against many axis-aligned boxes.</summary>
internal readonly struct BoxProbe(Vector3 origin, Vector3 direction)
{
    private readonly Vector3 _origin = origin;

    private readonly Vector3 _inverseDirection = new(Inverse(direction.X), Inverse(direction.Y), Inverse(direction.Z));

    /// <summary>Whether the ray touches the box within a distance. It may start inside.</summary>
    public bool Intersects(in Bounds box, float range)
    {
        var toMin = (box.Min - _origin) * _inverseDirection;
        var toMax = (box.Max - _origin) * _inverseDirection;
        var near = Vector3.Min(toMin, toMax);
        var far = Vector3.Max(toMin, toMax);
        var entry = MathF.Max(MathF.Max(near.X, near.Y), MathF.Max(near.Z, 0));
        var exit = MathF.Min(MathF.Min(far.X, far.Y), far.Z);
        return entry <= exit && entry <= range;
    }

    private static float Inverse(float component)
    {
        // Replaces zero, because zero times infinity would give NaN for a ray along a face of the box.
        const float Smallest = 1e-20f;
        return 1 / (MathF.Abs(component) < Smallest ? Smallest : component);
    }
}
