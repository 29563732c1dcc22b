using System;
using System.Globalization;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace Tech.Engine;

// Vectors, colours and their text forms. Only Distance2D, ToVector3, SetY, Intersects, ToByte and ToHexString are used at present.
public static partial class Extensions
{
    /// <summary>Returns the horizontal distance, ignoring height.</summary>
    public static float Distance2D(this Vector3 a, Vector3 b) => Vector2.Distance(new Vector2(a.X, a.Z), new Vector2(b.X, b.Z));

    /// <summary>Clamps a vector's length, leaving a zero vector unchanged.</summary>
    public static Vector3 GetClamped(this Vector3 v, float min, float max)
    {
        var squared = v.LengthSquared();
        if (squared == 0)
            return v;
        if (squared < min * min)
            return Vector3.Normalize(v) * min;
        return squared > max * max ? Vector3.Normalize(v) * max : v;
    }

    public static Vector3 LocalToWorldPoint(this Transform transform, Vector3 point) => transform.PointToWorld(point);

    public static Vector3 WorldToLocalPoint(this Transform transform, Vector3 point) => transform.PointToLocal(point);

    public static Vector3 ToVector3(this Vector2 v, float z = 0) => new(v, z);

    public static Vector2 ToVector2(this Vector3 v) => new(v.X, v.Y);

    /// <summary>Returns the nearest point on the ray's line, which may be behind its origin. The ray's direction must have the length 1.</summary>
    public static Vector3 ClosestToPoint(this Ray ray, Vector3 target) =>
        ray.PointAt(Vector3.Dot(ray.Direction, target - ray.Origin));

    public static Vector3 SetY(this Vector3 v, float y) => v with { Y = y };

    /// <summary>Whether a point lies in a rectangle or on its edge.</summary>
    public static bool Intersects(this Vector2 p, Rect rect) =>
        p.X >= rect.X && p.X <= rect.Right && p.Y >= rect.Y && p.Y <= rect.Top;

    public static bool IsValidPosition(this Vector3 v) => float.IsFinite(v.X) && float.IsFinite(v.Y) && float.IsFinite(v.Z);

    public static string FullString(this Vector2 v) => Join(v.X, v.Y);

    public static string FullString(this Vector3 v) => Join(v.X, v.Y, v.Z);

    public static string FullString(this Vector4 v) => Join(v.X, v.Y, v.Z, v.W);

    public static string FullString(this Color color) => Join(color.R, color.G, color.B, color.A);

    /// <summary>Formats the lower left and upper right corners.</summary>
    public static string FullString(this Rect rect) => Join(rect.X, rect.Y, rect.Right, rect.Top);

    public static string FullString(this Bounds bounds) =>
        $"Center: {bounds.Centre.FullString()}, Extents: {(bounds.Size / 2).FullString()}";

    /// <summary>Converts a colour channel from 0 to 1 into a byte, rounding down.</summary>
    public static byte ToByte(this float f) => (byte)(Math.Clamp(f, 0, 1) * 255);

    /// <summary>Formats a colour as "#RRGGBB".</summary>
    public static string ToHexString(this Color color) => $"#{color.R.ToByte():X2}{color.G.ToByte():X2}{color.B.ToByte():X2}";

    /// <summary>Packs a colour into four bytes, with red in the lowest.</summary>
    public static uint ToColor32(this Color color) =>
        (uint)(color.R.ToByte() | color.G.ToByte() << 8 | color.B.ToByte() << 16 | color.A.ToByte() << 24);

    public static Color ToColor(this uint color) => Color.FromPacked(color);

    /// <summary>Moves each channel towards another colour by at most a fixed step.</summary>
    public static Color MoveTowards(this Color current, Color target, float maxDelta) =>
        (Vector4)current + Vector4.Clamp((Vector4)target - current, new Vector4(-maxDelta), new Vector4(maxDelta));

    private static string Join(params float[] numbers) =>
        $"({string.Join(", ", numbers.Select(static number => number.ToString("G7", CultureInfo.InvariantCulture)))})";
}
