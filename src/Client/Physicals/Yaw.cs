using System;
using System.Numerics;

namespace Client.Physicals;

/// <summary>Calculates horizontal directions in degrees: 0 is along z, 90 along x.</summary>
public static class Yaw
{
    public static float Of(Vector3 direction) => float.RadiansToDegrees(MathF.Atan2(direction.X, direction.Z));

    public static float Of(Quaternion rotation) => Of(Vector3.Transform(Vector3.UnitZ, rotation));

    /// <summary>Returns the shorter turn from one direction to another, from -180 to 180.</summary>
    public static float Between(float from, float to) => MathF.IEEERemainder(to - from, 360);
}
