using System;
using System.Numerics;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Converts between directions on the ground and yaw angles in degrees.</summary>
internal static class GroundAngles
{
    public static float YawOf(Vector3 direction) => float.RadiansToDegrees(MathF.Atan2(direction.X, direction.Z));

    /// <summary>Turns a vector around the vertical axis.</summary>
    public static Vector3 Turn(Vector3 vector, float yaw)
    {
        var (sine, cosine) = MathF.SinCos(yaw * MathF.PI / 180);
        return new Vector3(vector.X * cosine + vector.Z * sine, vector.Y, vector.Z * cosine - vector.X * sine);
    }
}
