using System;
using System.Numerics;

namespace GameEngine;

/// <summary>The polygon of a 2D collider, projected along the z axis.</summary>
internal sealed class Outline2D
{
    private Vector2[] _corners = [];

    /// <summary>The polygon's axis-aligned bounds.</summary>
    public Rect Bounds { get; private set; }

    public static bool Contains(ReadOnlySpan<Vector2> corners, Vector2 point)
    {
        var inside = false;
        for (int i = 0, before = corners.Length - 1; i < corners.Length; before = i++)
        {
            var a = corners[i];
            var b = corners[before];
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X)
                inside = !inside;
        }

        return inside;
    }

    public void Place(Vector2[] corners, Vector2 offset, in Matrix4x4 toWorld)
    {
        if (_corners.Length != corners.Length)
            _corners = new Vector2[corners.Length];
        var min = new Vector2(float.PositiveInfinity);
        var max = new Vector2(float.NegativeInfinity);
        for (var i = 0; i < corners.Length; i++)
        {
            var corner = Vector3.Transform(new Vector3(corners[i] + offset, 0), toWorld).AsVector2();
            _corners[i] = corner;
            min = Vector2.Min(min, corner);
            max = Vector2.Max(max, corner);
        }

        Bounds = corners.Length == 0 ? default : Rect.FromCorners(min, max);
    }

    public bool Overlaps(Outline2D other)
    {
        if (_corners.Length == 0 || other._corners.Length == 0)
            return false;
        return Contains(_corners, other._corners[0]) || Contains(other._corners, _corners[0]) || Crosses(other);
    }

    private bool Crosses(Outline2D other)
    {
        for (int i = 0, before = _corners.Length - 1; i < _corners.Length; before = i++)
        {
            for (int k = 0, last = other._corners.Length - 1; k < other._corners.Length; last = k++)
            {
                if (Cross(_corners[before], _corners[i], other._corners[last], other._corners[k]))
                    return true;
            }
        }

        return false;
    }

    /// <summary>Whether each line has the ends of the other one on both of its sides.</summary>
    private static bool Cross(Vector2 a, Vector2 b, Vector2 c, Vector2 d) =>
        Side(a, b, c) * Side(a, b, d) < 0 && Side(c, d, a) * Side(c, d, b) < 0;

    private static float Side(Vector2 from, Vector2 to, Vector2 point) =>
        (to.X - from.X) * (point.Y - from.Y) - (to.Y - from.Y) * (point.X - from.X);
}
