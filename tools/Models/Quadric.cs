/*
 * Stores the ten distinct coefficients of a symmetric 4×4 matrix, so that many planes collapse
 * into one fixed-size sum: build one with OfPlane, add them up, then evaluate with At.
 */
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>A quadric error metric: the weighted sum of a point's squared distances from several planes.</summary>
internal readonly record struct Quadric(
    double XX, double XY, double XZ, double X, double YY, double YZ, double Y, double ZZ, double Z, double One)
{
    /// <summary>
    /// The normal must have unit length, or the distances are scaled. With normal (0, 1, 0), point
    /// (0, 2, 0) and weight 3, YY is 3, Y is -6 and One is 12.
    /// </summary>
    public static Quadric OfPlane(Vector3 normal, Vector3 point, double weight)
    {
        double x = normal.X;
        double y = normal.Y;
        double z = normal.Z;
        double offset = -Vector3.Dot(normal, point);
        return new Quadric(
            weight * x * x, weight * x * y, weight * x * z, weight * x * offset,
            weight * y * y, weight * y * z, weight * y * offset, weight * z * z, weight * z * offset, weight * offset * offset);
    }

    public static Quadric operator +(in Quadric a, in Quadric b) => new(
        a.XX + b.XX, a.XY + b.XY, a.XZ + b.XZ, a.X + b.X, a.YY + b.YY, a.YZ + b.YZ, a.Y + b.Y, a.ZZ + b.ZZ, a.Z + b.Z, a.One + b.One);

    public double At(Vector3 point)
    {
        double x = point.X;
        double y = point.Y;
        double z = point.Z;
        // Mixed terms are stored once but occur twice in the square, hence the factor 2.
        return XX * x * x + YY * y * y + ZZ * z * z + One + 2 * (XY * x * y + XZ * x * z + YZ * y * z + X * x + Y * y + Z * z);
    }
}
