using System;
using System.Numerics;
using Tech.General;

namespace Tech.Engine;

/// <summary>Geometry helpers, and conversions of floats that are written as hexadecimal digits.</summary>
public static class MathHelper
{
    /// <summary>Projects a point onto the line through A and B. Returns 0 at A, 1 at B, and values outside that range beyond them.</summary>
    public static float GetClosestPositionOnLineSegmentToPoint(Vector3 pointA, Vector3 pointB, Vector3 target)
    {
        var line = pointB - pointA;
        return Vector3.Dot(target - pointA, line) / line.LengthSquared();
    }

    /// <summary>Returns the angle from one point to another in radians, counter-clockwise from +x, between 0 and 2π. Not used at present.</summary>
    public static float FindAngleInRadianCustomly(Vector2 p1, Vector2 p2)
    {
        var offset = p2 - p1;
        var angle = MathF.Asin(MathF.Abs(offset.Y) / offset.Length());
        if (offset.X < 0)
            angle = MathF.PI - angle;
        return offset.Y < 0 ? MathF.Tau - angle : angle;
    }

    /// <summary>Wraps an angle into 0 to 360 degrees; a negative multiple of 360 gives 360. Not used at present.</summary>
    public static float UnwrapAngle(float angle) => angle >= 0 ? angle % 360 : 360 - -angle % 360;

    public static Vector2 VectorFromHexStrings(string x, string y) =>
        new(MathUtility.Hex2Float(x), MathUtility.Hex2Float(y));

    public static Vector3 VectorFromHexStrings(string x, string y, string z) =>
        new(VectorFromHexStrings(x, y), MathUtility.Hex2Float(z));

    public static Vector4 VectorFromHexStrings(string x, string y, string z, string w) =>
        new(VectorFromHexStrings(x, y, z), MathUtility.Hex2Float(w));

    public static Quaternion QuaternionFromHexString(string x, string y, string z, string w) =>
        new(VectorFromHexStrings(x, y, z), MathUtility.Hex2Float(w));
}
