using System.Numerics;

namespace GameEngine;

/// <summary>The six planes of a view volume, for culling.</summary>
internal readonly struct Frustum
{
    private readonly Vector4 _left;
    private readonly Vector4 _right;
    private readonly Vector4 _bottom;
    private readonly Vector4 _top;
    private readonly Vector4 _near;
    private readonly Vector4 _far;

    public Frustum(in Matrix4x4 toClip)
    {
        var x = new Vector4(toClip.M11, toClip.M21, toClip.M31, toClip.M41);
        var y = new Vector4(toClip.M12, toClip.M22, toClip.M32, toClip.M42);
        var z = new Vector4(toClip.M13, toClip.M23, toClip.M33, toClip.M43);
        var w = new Vector4(toClip.M14, toClip.M24, toClip.M34, toClip.M44);
        _left = w + x;
        _right = w - x;
        _bottom = w + y;
        _top = w - y;
        _near = w + z;
        _far = w - z;
    }

    /// <summary>Whether any part of the box may be visible. The test is conservative: a box just beside a corner can pass.</summary>
    public bool Sees(in Bounds bounds) => SeesSwept(bounds, Vector3.Zero);

    /// <summary>Whether the box may be visible anywhere while it moves by <paramref name="sweep"/>.</summary>
    public bool SeesSwept(in Bounds bounds, Vector3 sweep)
    {
        var centre = new Vector4((bounds.Min + bounds.Max) / 2, 1);
        var half = new Vector4((bounds.Max - bounds.Min) / 2, 0);
        var offset = new Vector4(sweep, 0);
        return Reaches(_left, centre, half, offset) && Reaches(_right, centre, half, offset) && Reaches(_bottom, centre, half, offset)
            && Reaches(_top, centre, half, offset) && Reaches(_near, centre, half, offset) && Reaches(_far, centre, half, offset);
    }

    /// <summary>Whether a part of the moving box lies on the inner side of a plane.</summary>
    private static bool Reaches(Vector4 plane, Vector4 centre, Vector4 half, Vector4 sweep) =>
        Vector4.Dot(plane, centre) + Vector4.Dot(Vector4.Abs(plane), half) + float.MaxNative(Vector4.Dot(plane, sweep), 0) >= 0;
}
