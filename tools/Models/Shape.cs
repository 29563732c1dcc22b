using System;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>A solid described by its signed distance function. A part of a model is a smooth blend of several shapes.</summary>
internal sealed class Shape
{
    public required ShapeKind Kind { get; init; }

    /// <summary>The centre or, for a limb or a way, the first end.</summary>
    public required Vector3 From { get; init; }

    /// <summary>The other end of a limb or a way.</summary>
    public Vector3 To { get; init; }

    /// <summary>Half of the width, height and depth.</summary>
    /// <remarks>
    /// For a limb or a way, X and Y are the radii of its ends, and Z is half of the height. For a ring, X is its radius and Y that of its tube.
    /// </remarks>
    public required Vector3 Size { get; init; }

    /// <summary>The radius of the edges of drums and blocks.</summary>
    public float Rounding { get; init; }

    public Quaternion Rotation { get; init; } = Quaternion.Identity;

    /// <summary>The distance over which the shape blends with those before it; 0 for a sharp edge.</summary>
    public float Soft { get; init; }

    /// <summary>Whether the shape is subtracted from those before it.</summary>
    public bool Cuts { get; init; }

    /// <summary>The joint that moves the shape, or null.</summary>
    public string? Joint { get; init; }

    /// <summary>The joint that moves the other end of a limb.</summary>
    public string? LastJoint { get; init; }

    public Vector3 Centre => Kind is ShapeKind.Limb or ShapeKind.Way ? (From + To) / 2 : From;

    /// <summary>The radius of a bounding sphere about <see cref="Centre"/>.</summary>
    public float Reach => Kind switch
    {
        ShapeKind.Limb or ShapeKind.Way => Vector3.Distance(From, To) / 2 + MathF.Max(Size.X, Size.Y) + Size.Z,
        ShapeKind.Ball => MathF.Max(Size.X, MathF.Max(Size.Y, Size.Z)),
        ShapeKind.Ring => Size.X + Size.Y,
        _ => Size.Length(),
    };

    /// <summary>The signed distance of a point from the surface, which is negative inside.</summary>
    public float Distance(Vector3 point)
    {
        if (Kind == ShapeKind.Limb)
            return DistanceToLimb(point);
        var local = point - From;
        if (!Rotation.IsIdentity)
            local = Vector3.Transform(local, Quaternion.Conjugate(Rotation));
        switch (Kind)
        {
            case ShapeKind.Ball:
                return DistanceToEllipsoid(local);
            case ShapeKind.Drum:
                // An oval drum is measured as a squeezed round one.
                var width = MathF.Min(Size.X, Size.Z);
                var side = new Vector2(local.X / Size.X, local.Z / Size.Z).Length() * width;
                return DistanceToRoundedBox(new Vector3(side - width, MathF.Abs(local.Y) - Size.Y, -1));
            case ShapeKind.Way:
                var atHeightOfWay = new Vector3(point.X, From.Y, point.Z);
                return DistanceToRoundedBox(new Vector3(DistanceToLimb(atHeightOfWay), MathF.Abs(local.Y) - Size.Z, -1));
            case ShapeKind.Block:
                return DistanceToRoundedBox(Vector3.Abs(local) - Size);
            default:
                return new Vector2(new Vector2(local.X, local.Z).Length() - Size.X, local.Y).Length() - Size.Y;
        }
    }

    /// <summary>The position of a point along a limb, from 0 to 1; always 0 for other shapes.</summary>
    public float Along(Vector3 point)
    {
        var axis = To - From;
        return Kind == ShapeKind.Limb ? Math.Clamp(Vector3.Dot(point - From, axis) / axis.LengthSquared(), 0, 1) : 0;
    }

    /// <param name="beyond">The distance of the point beyond the faces of the box on each axis.</param>
    private float DistanceToRoundedBox(Vector3 beyond)
    {
        beyond += new Vector3(Rounding);
        var inside = MathF.Min(MathF.Max(beyond.X, MathF.Max(beyond.Y, beyond.Z)), 0);
        return Vector3.Max(beyond, Vector3.Zero).Length() + inside - Rounding;
    }

    /// <remarks>This is exact for spheres, and a first-order approximation for all others.</remarks>
    private float DistanceToEllipsoid(Vector3 local)
    {
        if (Size.X == Size.Y && Size.Y == Size.Z)
            return local.Length() - Size.X;
        var scaled = local / Size;
        var slope = (scaled / Size).Length();
        var length = scaled.Length();
        return slope < 1e-5f ? -MathF.Min(Size.X, MathF.Min(Size.Y, Size.Z)) : length * (length - 1) / slope;
    }

    private float DistanceToLimb(Vector3 point)
    {
        var axis = To - From;
        var length = axis.Length();
        var firstRadius = Size.X;
        var lastRadius = Size.Y;
        var offset = point - From;
        // One end sphere contains the other.
        if (length <= MathF.Abs(firstRadius - lastRadius) + 1e-6f)
            return firstRadius > lastRadius ? offset.Length() - firstRadius : (point - To).Length() - lastRadius;
        // In the plane through the axis and the point, the side of the limb is the tangent of both end circles.
        var along = Vector3.Dot(offset, axis) / length;
        var across = MathF.Sqrt(MathF.Max(offset.LengthSquared() - along * along, 0));
        var sine = (firstRadius - lastRadius) / length;
        var cosine = MathF.Sqrt(1 - sine * sine);
        var alongTangent = along * cosine - across * sine;
        if (alongTangent < 0)
            return offset.Length() - firstRadius;
        return alongTangent > length * cosine ? (point - To).Length() - lastRadius : along * sine + across * cosine - firstRadius;
    }
}
