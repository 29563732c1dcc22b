using System.Numerics;
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace GameEngine;

/// <summary>An oriented box with rounded edges. With axes of zero length, it is a capsule or a sphere.</summary>
/// <param name="Centre">The centre in world space.</param>
/// <param name="X">The first half-extent vector.</param>
/// <param name="Y">The second half-extent vector.</param>
/// <param name="Z">The third half-extent vector.</param>
/// <param name="Radius">The radius by which the box is extended on all sides.</param>
internal readonly record struct RoundedBox(Vector3 Centre, Vector3 X, Vector3 Y, Vector3 Z, float Radius) : ISupportMappable
{
    public Bounds Bounds
    {
        get
        {
            var reach = Vector3.Abs(X) + Vector3.Abs(Y) + Vector3.Abs(Z) + new Vector3(Radius);
            return new Bounds(Centre - reach, Centre + reach);
        }
    }

    /// <summary>Creates the world-space shape of a box that is given in local space.</summary>
    public static RoundedBox Box(in Matrix4x4 toWorld, Vector3 centre, Vector3 size) => new(
        Vector3.Transform(centre, toWorld),
        Vector3.TransformNormal(Vector3.UnitX, toWorld) * (size.X / 2),
        Vector3.TransformNormal(Vector3.UnitY, toWorld) * (size.Y / 2),
        Vector3.TransformNormal(Vector3.UnitZ, toWorld) * (size.Z / 2),
        0);

    public void SupportMap(in JVector direction, out JVector result)
    {
        Vector3 searchDirection = direction;
        var point = Centre + FlipTowards(searchDirection, X) + FlipTowards(searchDirection, Y) + FlipTowards(searchDirection, Z);
        if (Radius > 0)
            point += searchDirection * (Radius / searchDirection.Length());
        result = point;
    }

    public void GetCenter(out JVector point) => point = Centre;

    private static Vector3 FlipTowards(Vector3 direction, Vector3 axis) => Vector3.Dot(axis, direction) < 0 ? -axis : axis;
}
