using System;
using System.Collections.Generic;
using System.Numerics;
using Clipper2Lib;

namespace GameEngine;

/// <summary>Cuts and joins polygons of the ground, in whole millimetres.</summary>
internal static class GroundPolygons
{
    /// <summary>The minimum distance between an agent's centre and an edge.</summary>
    public const float Margin = 0.2f;

    /// <summary>The tolerance for simplifying edges, which keeps paths simple.</summary>
    private const float Straightening = 0.1f;

    private const double Units = 1000;

    public static Point64 Point(Vector2 point) => new(point.X * Units, point.Y * Units);

    public static Vector2 Point(Point64 point) => new((float)(point.X / Units), (float)(point.Y / Units));

    /// <summary>Converts polygons of either winding order.</summary>
    public static Paths64 ToPaths(IEnumerable<Vector2[]> polygons)
    {
        var paths = new Paths64();
        foreach (var polygon in polygons)
        {
            var path = new Path64(polygon.Length);
            foreach (var corner in polygon)
                path.Add(Point(corner));
            if (!Clipper.IsPositive(path))
                path.Reverse();
            paths.Add(path);
        }

        return paths;
    }

    public static Paths64 Union(Paths64 paths) => Clipper.Union(paths, FillRule.NonZero);

    public static Paths64 Difference(Paths64 paths, Paths64 holes) =>
        paths.Count == 0 || holes.Count == 0 ? paths : Clipper.Difference(paths, holes, FillRule.NonZero);

    public static Paths64 Intersection(Paths64 a, Paths64 b) => Clipper.Intersect(a, b, FillRule.NonZero);

    /// <summary>Moves all edges inwards by the margin that walkers keep.</summary>
    public static Paths64 Shrink(Paths64 paths)
    {
        var shrunk = Clipper.InflatePaths(paths, -Margin * Units, JoinType.Miter, EndType.Polygon);
        return Clipper.SimplifyPaths(shrunk, Straightening * Units);
    }

    public static Paths64 Rectangle(Vector2 least, Vector2 most) =>
        [[Point(least), Point(new Vector2(most.X, least.Y)), Point(most), Point(new Vector2(least.X, most.Y))]];

    /// <summary>Splits clean polygons into triangles.</summary>
    public static Paths64 Triangles(Paths64 paths)
    {
        if (paths.Count == 0)
            return paths;
        var triangles = Split(paths, out var sound);
        // Triangulation can cover a hole where two holes share a corner, so separate them slightly and retry.
        return sound ? triangles : Split(Clipper.InflatePaths(paths, -2, JoinType.Miter, EndType.Polygon), out _);
    }

    private static Paths64 Split(Paths64 paths, out bool sound)
    {
        var result = Clipper.Triangulate(paths, out var triangles, true);
        var area = 0.0;
        foreach (var triangle in triangles)
            area += Math.Abs(Clipper.Area(triangle));
        sound = result == TriangulateResult.success && Math.Abs(area - Clipper.Area(paths)) < Units;
        return triangles;
    }
}
