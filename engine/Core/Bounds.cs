/*
 * An immutable box whose operations return new boxes. Nothing sorts Min and Max, so whoever
 * creates one must pass them in order.
 */
using System.Numerics;

namespace GameEngine;

/// <summary>An axis-aligned bounding box.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    public Vector3 Centre => (Min + Max) / 2;

    public Vector3 Size => Max - Min;

    public static Bounds FromCentre(Vector3 centre, Vector3 size) => new(centre - size / 2, centre + size / 2);

    /// <summary>
    /// The comparisons include equality, so boxes that merely touch intersect.
    /// </summary>
    public bool Intersects(Bounds other) =>
        Min.X <= other.Max.X && Max.X >= other.Min.X
        && Min.Y <= other.Max.Y && Max.Y >= other.Min.Y
        && Min.Z <= other.Max.Z && Max.Z >= other.Min.Z;

    public Bounds With(Vector3 point) => new(Vector3.Min(Min, point), Vector3.Max(Max, point));

    public Bounds With(Bounds other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>Returns the axis-aligned bounds of this box after a transformation.</summary>
    public Bounds Transformed(in Matrix4x4 matrix)
    {
        var centre = Vector3.Transform(Centre, matrix);
        var half = Size / 2;
        // Each matrix row is the image of one box axis. Absolute values add up the farthest reach
        // whatever the signs: half sizes (2, 1, 1) turned by 90° about z reach (1, 2, 1).
        // Translation affects only the centre.
        var x = Vector3.Abs(new Vector3(matrix.M11, matrix.M12, matrix.M13)) * half.X;
        var y = Vector3.Abs(new Vector3(matrix.M21, matrix.M22, matrix.M23)) * half.Y;
        var z = Vector3.Abs(new Vector3(matrix.M31, matrix.M32, matrix.M33)) * half.Z;
        var reach = x + y + z;
        return new Bounds(centre - reach, centre + reach);
    }
}
