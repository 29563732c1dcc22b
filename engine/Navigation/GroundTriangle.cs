using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>A navmesh triangle in the x-z plane, wound with its inside on the left.</summary>
internal sealed class GroundTriangle(GroundTile tile, int area, Vector2 a, Vector2 b, Vector2 c)
{
    /// <summary>Corners of neighbours may differ by this much, since they come from rounded cuts.</summary>
    public const float Tolerance = 0.005f;

    private const float Inside = -1e-4f;

    public readonly GroundTile Tile = tile;
    public readonly int Area = area;
    public readonly Vector2 A = a;
    public readonly Vector2 B = b;
    public readonly Vector2 C = c;
    public readonly List<GroundLink> Links = new(3);

    /// <summary>The search that the fields below belong to.</summary>
    public int Search;
    public float Cost;
    public bool IsDone;
    public Vector2 Entry;
    public GroundTriangle? From;
    public GroundLink Through;

    public bool Contains(Vector2 point) =>
        Cross(B - A, point - A) >= Inside && Cross(C - B, point - B) >= Inside && Cross(A - C, point - C) >= Inside;

    /// <summary>Returns the nearest point on the triangle's edges.</summary>
    public Vector2 NearestOnRim(Vector2 point)
    {
        var best = NearestOnLine(A, B, point);
        var next = NearestOnLine(B, C, point);
        if (Vector2.DistanceSquared(next, point) < Vector2.DistanceSquared(best, point))
            best = next;
        next = NearestOnLine(C, A, point);
        return Vector2.DistanceSquared(next, point) < Vector2.DistanceSquared(best, point) ? next : best;
    }

    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    public static Vector2 NearestOnLine(Vector2 a, Vector2 b, Vector2 point)
    {
        var way = b - a;
        var length = way.LengthSquared();
        return length == 0 ? a : a + way * float.Clamp(Vector2.Dot(point - a, way) / length, 0, 1);
    }
}
