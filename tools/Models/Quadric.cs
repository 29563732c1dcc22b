using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>The summed squares of the distances from planes, each weighted, as a function of the place.</summary>
internal readonly record struct Quadric(
    double XX, double XY, double XZ, double X, double YY, double YZ, double Y, double ZZ, double Z, double One)
{
    public static Quadric OfPlane(Vector3 normal, Vector3 place, double weight)
    {
        double x = normal.X, y = normal.Y, z = normal.Z, off = -Vector3.Dot(normal, place);
        return new Quadric(
            weight * x * x, weight * x * y, weight * x * z, weight * x * off,
            weight * y * y, weight * y * z, weight * y * off, weight * z * z, weight * z * off, weight * off * off);
    }

    public static Quadric operator +(in Quadric a, in Quadric b) => new(
        a.XX + b.XX, a.XY + b.XY, a.XZ + b.XZ, a.X + b.X, a.YY + b.YY, a.YZ + b.YZ, a.Y + b.Y, a.ZZ + b.ZZ, a.Z + b.Z, a.One + b.One);

    public double At(Vector3 place)
    {
        double x = place.X, y = place.Y, z = place.Z;
        return XX * x * x + YY * y * y + ZZ * z * z + One + 2 * (XY * x * y + XZ * x * z + YZ * y * z + X * x + Y * y + Z * z);
    }
}
