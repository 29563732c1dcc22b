using System;
using System.Numerics;

namespace GameEngine;

/// <summary>The outline of a 2D collider as a polygon in the world's x-y plane.</summary>
internal sealed class Outline2D
{
    private Vector2[] _corners = [];

    /// <summary>The polygon's axis-aligned bounds.</summary>
    public Rect Bounds { get; private set; }

    /// <summary>Whether a polygon contains a point.</summary>
    public static bool Contains(ReadOnlySpan<Vector2> corners, Vector2 point)
    {
        var inside = false;
        for (int i = 0, previous = corners.Length - 1; i < corners.Length; previous = i++)
        {
            var a = corners[i];
            var b = corners[previous];
            // A point is inside if a horizontal line to its right crosses an odd number of edges.
            var isEdgeAtHeight = (a.Y > point.Y) != (b.Y > point.Y);
            if (isEdgeAtHeight && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X)
                inside = !inside;
        }

        return inside;
    }

    /// <summary>Whether the edges AB and CD cross: each must have the ends of the other on different sides.</summary>
    public static bool EdgesCross(Vector2 a, Vector2 b, Vector2 c, Vector2 d) =>
        Side(a, b, c) * Side(a, b, d) < 0 && Side(c, d, a) * Side(c, d, b) < 0;

    /// <summary>Transforms the corners of a collider to world space.</summary>
    public void Update(Vector2[] corners, Vector2 offset, in Matrix4x4 toWorld)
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
        return Contains(_corners, other._corners[0]) || Contains(other._corners, _corners[0]) || HasCrossingEdges(other);
    }

    private bool HasCrossingEdges(Outline2D other)
    {
        for (int i = 0, previous = _corners.Length - 1; i < _corners.Length; previous = i++)
        {
            for (int k = 0, otherPrevious = other._corners.Length - 1; k < other._corners.Length; otherPrevious = k++)
            {
                if (EdgesCross(_corners[previous], _corners[i], other._corners[otherPrevious], other._corners[k]))
                    return true;
            }
        }

        return false;
    }

    private static float Side(Vector2 from, Vector2 to, Vector2 point) =>
        (to.X - from.X) * (point.Y - from.Y) - (to.Y - from.Y) * (point.X - from.X);
}
