using System;
using System.Collections.Generic;
using System.Numerics;
using Clipper2Lib;

namespace GameEngine;

/// <summary>A square of the navmesh, which is rebuilt as a unit when obstacles change.</summary>
internal sealed class GroundTile(Vector2 min, Vector2 max)
{
    /// <summary>The number of cells on each side of the height grid.</summary>
    private const int HeightGridSize = 16;

    /// <summary>The widest gap in metres across which triangles are linked. Each of two neighbouring tiles may have shrunk by 2 mm to join its holes.</summary>
    private const float MaxGapMetres = 0.005f;

    private readonly List<(int Area, Paths64 Shape)> _shapes = [];
    private readonly List<(GroundTriangle Owner, Vector2 A, Vector2 B)> _openEdges = [];
    private readonly Dictionary<(Vector2, Vector2), GroundTriangle> _edgeOwners = [];
    private float[]? _heights;

    public readonly Vector2 Min = min;
    public readonly Vector2 Max = max;
    public readonly List<GroundTriangle> Triangles = [];

    /// <summary>Adds the tile's part of an area type. All shapes must be added before the first <see cref="Rebuild"/>.</summary>
    public void AddShape(int area, Paths64 shape)
    {
        if (shape.Count > 0)
            _shapes.Add((area, shape));
    }

    public float Distance(Vector2 point) => Vector2.Distance(point, Vector2.Clamp(point, Min, Max));

    /// <summary>Triangulates the tile again with the obstacles cut out. The new triangles have no links to other tiles.</summary>
    public void Rebuild(Paths64 holes)
    {
        Triangles.Clear();
        _openEdges.Clear();
        foreach (var (area, shape) in _shapes)
        {
            foreach (var path in GroundPolygons.Triangles(GroundPolygons.Difference(shape, holes)))
                AddTriangle(area, path);
        }

        LinkTriangles();
    }

    /// <summary>Links this tile with a neighbour. There must be no old links between the two.</summary>
    public void Link(GroundTile other)
    {
        foreach (var (owner, a, b) in _openEdges)
        {
            foreach (var (theirs, c, d) in other._openEdges)
                TryLink(owner, a, b, theirs, c, d);
        }
    }

    /// <summary>Removes the links from this tile to another.</summary>
    public void Unlink(GroundTile other)
    {
        foreach (var triangle in Triangles)
        {
            for (var i = triangle.Links.Count - 1; i >= 0; i--)
            {
                if (triangle.Links[i].To.Tile == other)
                    triangle.Links.RemoveAt(i);
            }
        }
    }

    /// <summary>Returns the ground's height at a point, interpolated in a grid that is measured on first use.</summary>
    public float Height(Vector2 point, Func<Vector2, float> measure)
    {
        const int PointsPerRow = HeightGridSize + 1;
        if (_heights == null)
        {
            _heights = new float[PointsPerRow * PointsPerRow];
            for (var i = 0; i < _heights.Length; i++)
                _heights[i] = measure(Min + new Vector2(i % PointsPerRow, i / PointsPerRow) * (Max - Min) / HeightGridSize);
        }

        var gridPosition = Vector2.Clamp((point - Min) / (Max - Min), Vector2.Zero, Vector2.One) * HeightGridSize;
        var x = Math.Min((int)gridPosition.X, HeightGridSize - 1);
        var z = Math.Min((int)gridPosition.Y, HeightGridSize - 1);
        var fractionX = gridPosition.X - x;
        var fractionZ = gridPosition.Y - z;
        var index = z * PointsPerRow + x;
        return float.Lerp(
            float.Lerp(_heights[index], _heights[index + 1], fractionX),
            float.Lerp(_heights[index + PointsPerRow], _heights[index + PointsPerRow + 1], fractionX),
            fractionZ);
    }

    private void AddTriangle(int area, Path64 path)
    {
        var a = GroundPolygons.Point(path[0]);
        var b = GroundPolygons.Point(path[1]);
        var c = GroundPolygons.Point(path[2]);
        var turn = GroundTriangle.Cross(b - a, c - a);
        if (turn != 0)
            Triangles.Add(turn > 0 ? new GroundTriangle(this, area, a, b, c) : new GroundTriangle(this, area, a, c, b));
    }

    private void LinkTriangles()
    {
        _edgeOwners.Clear();
        foreach (var triangle in Triangles)
        {
            _edgeOwners[(triangle.A, triangle.B)] = triangle;
            _edgeOwners[(triangle.B, triangle.C)] = triangle;
            _edgeOwners[(triangle.C, triangle.A)] = triangle;
        }

        foreach (var ((a, b), owner) in _edgeOwners)
        {
            if (_edgeOwners.TryGetValue((b, a), out var other))
                owner.Links.Add(new GroundLink(other, b, a));
            else
                _openEdges.Add((owner, a, b));
        }

        // Where two area types meet, their edges may overlap only partly.
        if (_shapes.Count < 2)
            return;
        for (var i = 0; i < _openEdges.Count; i++)
        {
            for (var k = i + 1; k < _openEdges.Count; k++)
            {
                if (_openEdges[i].Owner.Area != _openEdges[k].Owner.Area)
                    TryLink(_openEdges[i].Owner, _openEdges[i].A, _openEdges[i].B, _openEdges[k].Owner, _openEdges[k].A, _openEdges[k].B);
            }
        }
    }

    /// <summary>Links two triangles if their edges AB and CD overlap and have opposite directions.</summary>
    private static void TryLink(GroundTriangle one, Vector2 a, Vector2 b, GroundTriangle other, Vector2 c, Vector2 d)
    {
        const float MinPortalLength = 0.02f;
        var length = Vector2.Distance(a, b);
        if (length < MinPortalLength)
            return;
        var along = (b - a) / length;
        if (MathF.Abs(GroundTriangle.Cross(along, c - a)) > MaxGapMetres
            || MathF.Abs(GroundTriangle.Cross(along, d - a)) > MaxGapMetres)
            return;
        var from = MathF.Max(0, Vector2.Dot(d - a, along));
        var to = MathF.Min(length, Vector2.Dot(c - a, along));
        if (to - from < MinPortalLength)
            return;
        one.Links.Add(new GroundLink(other, a + along * to, a + along * from));
        other.Links.Add(new GroundLink(one, a + along * from, a + along * to));
    }
}
