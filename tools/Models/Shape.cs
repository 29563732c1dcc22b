using System;
using System.Numerics;
using System.Runtime.Intrinsics;
using GameEngine;

namespace WrenfoldTools.Models;

/// <summary>A solid described by its signed distance function. A part of a model is a smooth blend of several shapes.</summary>
internal sealed class Shape
{
    /// <summary>The distance beyond the faces on an axis that does not limit the shape. It is so low that the other two decide near the surface.</summary>
    private const float Unlimited = -1;

    public required ShapeKind Kind { get; init; }

    /// <summary>The centre or, for a limb or a way, the first end.</summary>
    public required Vector3 From { get; init; }

    /// <summary>The other end of a limb or a way.</summary>
    public Vector3 To { get; init; }

    /// <summary>Half of the width, height and depth.</summary>
    /// <remarks>
    /// For a limb or a way, X and Y are the radii of its ends. Z is half of the height of a way, and 0 for a limb.
    /// For a ring, X is its radius and Y that of its tube.
    /// </remarks>
    public required Vector3 Size { get; init; }

    /// <summary>The radius of the edges of drums, blocks and ways.</summary>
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

    /// <summary>A box that contains the shape.</summary>
    public Bounds Bounds
    {
        get
        {
            if (Kind is ShapeKind.Limb or ShapeKind.Way)
                return Bounds.FromCentre(From, new Vector3(Size.X * 2)).With(Bounds.FromCentre(To, new Vector3(Size.Y * 2)));
            var halfSize = Kind == ShapeKind.Ring ? new Vector3(Reach, Size.Y, Reach) : Size;
            return Bounds.FromCentre(Vector3.Zero, halfSize * 2).Transformed(Matrix4x4.CreateFromQuaternion(Rotation) * Matrix4x4.CreateTranslation(From));
        }
    }

    /// <summary>The signed distance of a point from the surface, which is negative inside.</summary>
    public float Distance(Vector3 point) => Distances(Vectors8.Of(point))[0];

    /// <summary>The signed distances of several points from the surface, which are negative inside.</summary>
    public Vector256<float> Distances(in Vectors8 points)
    {
        if (Kind == ShapeKind.Limb)
            return DistancesToLimb(points);
        var local = points - From;
        if (!Rotation.IsIdentity)
            local = local.RotatedBy(Quaternion.Conjugate(Rotation));
        switch (Kind)
        {
            case ShapeKind.Ball:
                return DistancesToEllipsoid(local);
            case ShapeKind.Drum:
                // An oval drum is measured as a squeezed round one.
                var width = MathF.Min(Size.X, Size.Z);
                var side = Length(local.X / Size.X, local.Z / Size.Z) * width;
                return DistancesToRoundedBox(new Vectors8(side - Vector256.Create(width), BeyondHeight(local, Size.Y), Vector256.Create(Unlimited)));
            case ShapeKind.Way:
                var atHeightOfWay = points with { Y = Vector256.Create(From.Y) };
                return DistancesToRoundedBox(new Vectors8(DistancesToLimb(atHeightOfWay), BeyondHeight(local, Size.Z), Vector256.Create(Unlimited)));
            case ShapeKind.Block:
                return DistancesToRoundedBox(Vectors8.Abs(local) - Size);
            case ShapeKind.Ring:
                return Length(Length(local.X, local.Z) - Vector256.Create(Size.X), local.Y) - Vector256.Create(Size.Y);
            default:
                throw new InvalidOperationException($"There is no distance to a {Kind}.");
        }
    }

    /// <summary>The position of a point along a limb, from 0 to 1; always 0 for other shapes.</summary>
    public float Along(Vector3 point)
    {
        var axis = To - From;
        return Kind == ShapeKind.Limb ? Math.Clamp(Vector3.Dot(point - From, axis) / axis.LengthSquared(), 0, 1) : 0;
    }

    private static Vector256<float> Length(Vector256<float> x, Vector256<float> y) => Vector256.Sqrt(x * x + y * y);

    private static Vector256<float> BeyondHeight(in Vectors8 local, float halfHeight) => Vector256.Abs(local.Y) - Vector256.Create(halfHeight);

    /// <param name="beyondFaces">The distances of the points beyond the faces of the box on each axis.</param>
    private Vector256<float> DistancesToRoundedBox(in Vectors8 beyondFaces)
    {
        var zero = Vector256<float>.Zero;
        var beyond = beyondFaces + new Vector3(Rounding);
        var inside = Vector256.Min(Vector256.Max(beyond.X, Vector256.Max(beyond.Y, beyond.Z)), zero);
        var outside = new Vectors8(Vector256.Max(beyond.X, zero), Vector256.Max(beyond.Y, zero), Vector256.Max(beyond.Z, zero));
        return outside.Length() + inside - Vector256.Create(Rounding);
    }

    /// <remarks>This is exact for spheres, and a first-order approximation for all others.</remarks>
    private Vector256<float> DistancesToEllipsoid(in Vectors8 local)
    {
        if (Size.X == Size.Y && Size.Y == Size.Z)
            return local.Length() - Vector256.Create(Size.X);
        var scaled = local / Size;
        var slope = (scaled / Size).Length();
        var length = scaled.Length();
        var isAtCentre = Vector256.LessThan(slope, Vector256.Create(1e-5f));
        var distanceOfCentre = Vector256.Create(-MathF.Min(Size.X, MathF.Min(Size.Y, Size.Z)));
        return Vector256.ConditionalSelect(isAtCentre, distanceOfCentre, length * (length - Vector256<float>.One) / slope);
    }

    private Vector256<float> DistancesToLimb(in Vectors8 points)
    {
        var axis = To - From;
        var length = axis.Length();
        var firstRadius = Size.X;
        var lastRadius = Size.Y;
        var offset = points - From;
        var distanceToFirstEnd = offset.Length() - Vector256.Create(firstRadius);
        var distanceToLastEnd = (points - To).Length() - Vector256.Create(lastRadius);
        // One end sphere contains the other.
        if (length <= MathF.Abs(firstRadius - lastRadius) + 1e-6f)
            return firstRadius > lastRadius ? distanceToFirstEnd : distanceToLastEnd;
        // In the plane through the axis and the point, the side of the limb is the tangent of both end circles.
        var along = offset.Dot(axis) / length;
        var across = Vector256.Sqrt(Vector256.Max(offset.LengthSquared() - along * along, Vector256<float>.Zero));
        var sine = (firstRadius - lastRadius) / length;
        var cosine = MathF.Sqrt(1 - sine * sine);
        var alongTangent = along * cosine - across * sine;
        var distanceToSide = along * sine + across * cosine - Vector256.Create(firstRadius);
        var isBeyondLastEnd = Vector256.GreaterThan(alongTangent, Vector256.Create(length * cosine));
        var distance = Vector256.ConditionalSelect(isBeyondLastEnd, distanceToLastEnd, distanceToSide);
        return Vector256.ConditionalSelect(Vector256.LessThan(alongTangent, Vector256<float>.Zero), distanceToFirstEnd, distance);
    }
}
