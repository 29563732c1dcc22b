using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>A triangle of a navmesh in the x-z plane, whose corners are in counterclockwise order.</summary>
internal sealed class GroundTriangle(GroundTile tile, int area, Vector2 a, Vector2 b, Vector2 c)
{
    /// <summary>The smallest cross product, in square metres, at which a point on an edge still counts as inside.</summary>
    private const float InsideTolerance = -1e-4f;

    public readonly GroundTile Tile = tile;
    public readonly int Area = area;
    public readonly Vector2 A = a;
    public readonly Vector2 B = b;
    public readonly Vector2 C = c;
    public readonly List<GroundLink> Links = new(3);

    /// <summary>The number of the last region of connected ground that included the triangle.</summary>
    /// <remarks>It is stored here because the search would be slow if it looked up each triangle in a set.</remarks>
    public int Region;

    /// <summary>Whether a mask of area types contains that of the triangle.</summary>
    public bool IsIn(int mask) => (mask >> Area & 1) != 0;

    public bool Contains(Vector2 point) =>
        Cross(B - A, point - A) >= InsideTolerance && Cross(C - B, point - B) >= InsideTolerance && Cross(A - C, point - C) >= InsideTolerance;

    /// <summary>Returns the nearest point on the triangle's edges.</summary>
    public Vector2 NearestOnEdges(Vector2 point)
    {
        var best = NearestOnSegment(A, B, point);
        var next = NearestOnSegment(B, C, point);
        if (Vector2.DistanceSquared(next, point) < Vector2.DistanceSquared(best, point))
            best = next;
        next = NearestOnSegment(C, A, point);
        return Vector2.DistanceSquared(next, point) < Vector2.DistanceSquared(best, point) ? next : best;
    }

    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    private static Vector2 NearestOnSegment(Vector2 a, Vector2 b, Vector2 point)
    {
        var edge = b - a;
        var length = edge.LengthSquared();
        return length == 0 ? a : a + edge * float.Clamp(Vector2.Dot(point - a, edge) / length, 0, 1);
    }
}
