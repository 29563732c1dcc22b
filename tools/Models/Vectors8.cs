using System.Numerics;
using System.Runtime.Intrinsics;

namespace WrenfoldTools.Models;

/// <summary>Eight points or directions, with which the processor calculates at the same time.</summary>
/// <remarks>Each of them gets the same result, to the last bit, as a <see cref="Vector3"/>.</remarks>
internal readonly record struct Vectors8(Vector256<float> X, Vector256<float> Y, Vector256<float> Z)
{
    /// <summary>Eight times the same vector.</summary>
    public static Vectors8 Of(Vector3 vector) => new(Vector256.Create(vector.X), Vector256.Create(vector.Y), Vector256.Create(vector.Z));

    public static Vectors8 operator +(in Vectors8 vectors, Vector3 offset) => new(
        vectors.X + Vector256.Create(offset.X), vectors.Y + Vector256.Create(offset.Y), vectors.Z + Vector256.Create(offset.Z));

    public static Vectors8 operator -(in Vectors8 vectors, Vector3 offset) => new(
        vectors.X - Vector256.Create(offset.X), vectors.Y - Vector256.Create(offset.Y), vectors.Z - Vector256.Create(offset.Z));

    public static Vectors8 operator /(in Vectors8 vectors, Vector3 divisor) => new(vectors.X / divisor.X, vectors.Y / divisor.Y, vectors.Z / divisor.Z);

    public static Vectors8 Abs(in Vectors8 vectors) => new(Vector256.Abs(vectors.X), Vector256.Abs(vectors.Y), Vector256.Abs(vectors.Z));

    public Vector256<float> Dot(Vector3 other) => X * other.X + Y * other.Y + Z * other.Z;

    public Vector256<float> LengthSquared() => X * X + Y * Y + Z * Z;

    public Vector256<float> Length() => Vector256.Sqrt(LengthSquared());

    /// <summary>Rotates the vectors: multiplies (x, y, z, 1) by the quaternion from the left and by its conjugate from the right.</summary>
    public Vectors8 RotatedBy(Quaternion rotation)
    {
        var x = rotation.X;
        var y = rotation.Y;
        var z = rotation.Z;
        var w = rotation.W;
        var productX = X * w - Vector256.Create(x) - Y * z + Z * y;
        var productY = X * z - Vector256.Create(y) + Y * w - Z * x;
        var productZ = Y * x - (X * y + Vector256.Create(z)) + Z * w;
        var productW = X * x + Vector256.Create(w) + Y * y + Z * z;
        return new Vectors8(
            productX * w + productW * x + productZ * y - productY * z,
            productY * w - productZ * x + productW * y + productX * z,
            productZ * w + productY * x - productX * y + productW * z);
    }
}
