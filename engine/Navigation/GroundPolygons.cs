using System;
using System.Collections.Generic;
using System.Numerics;
using Clipper2Lib;

namespace GameEngine;

/// <summary>Combines polygons of the ground, whose coordinates are whole millimetres.</summary>
internal static class GroundPolygons
{
    /// <summary>The distance in metres that agents keep from edges.</summary>
    public const float MarginMetres = 0.2f;

    /// <summary>The distance in metres by which simplified edges may deviate.</summary>
    private const float SimplificationMetres = 0.1f;

    private const double UnitsPerMetre = 1000;

    /// <summary>The distance in millimetres by which polygons are shrunk, so that holes that touch grow into one.</summary>
    private const double HoleJoiningMillimetres = 2;

    /// <summary>The difference in square millimetres between the areas of polygons and their triangles that is only due to rounding.</summary>
    private const double ToleranceSquareMillimetres = 1000;

    public static Point64 Point(Vector2 point) => new(point.X * UnitsPerMetre, point.Y * UnitsPerMetre);

    public static Vector2 Point(Point64 point) => new((float)(point.X / UnitsPerMetre), (float)(point.Y / UnitsPerMetre));

    /// <summary>Converts polygons of any winding order.</summary>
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

    /// <summary>Moves all edges inwards by <see cref="MarginMetres"/>, and simplifies them.</summary>
    public static Paths64 Shrink(Paths64 paths)
    {
        var shrunk = Clipper.InflatePaths(paths, -MarginMetres * UnitsPerMetre, JoinType.Miter, EndType.Polygon);
        return Clipper.SimplifyPaths(shrunk, SimplificationMetres * UnitsPerMetre);
    }

    public static Paths64 Rectangle(Vector2 min, Vector2 max) =>
        [[Point(min), Point(new Vector2(max.X, min.Y)), Point(max), Point(new Vector2(min.X, max.Y))]];

    /// <summary>Splits polygons that do not overlap into triangles.</summary>
    public static Paths64 Triangles(Paths64 paths)
    {
        if (paths.Count == 0)
            return paths;
        var triangles = Split(paths, out var isExact);
        // The triangulation can cover a hole if two holes share a corner, so let the holes grow slightly into one, and try again.
        return isExact ? triangles : Split(Clipper.InflatePaths(paths, -HoleJoiningMillimetres, JoinType.Miter, EndType.Polygon), out _);
    }

    private static Paths64 Split(Paths64 paths, out bool isExact)
    {
        var result = Clipper.Triangulate(paths, out var triangles, true);
        var area = 0.0;
        foreach (var triangle in triangles)
            area += Math.Abs(Clipper.Area(triangle));
        isExact = result == TriangulateResult.success && Math.Abs(area - Clipper.Area(paths)) < ToleranceSquareMillimetres;
        return triangles;
    }
}
