using System;
using System.Collections.Generic;
using System.Numerics;
using Clipper2Lib;

namespace GameEngine;

/// <summary>A square of the navmesh, which is rebuilt as a unit when obstacles change.</summary>
internal sealed class GroundTile(Vector2 least, Vector2 most)
{
    private const int HeightCells = 16;

    private readonly List<(int Area, Paths64 Shape)> _shapes = [];
    private readonly List<(GroundTriangle Owner, Vector2 A, Vector2 B)> _open = [];
    private readonly Dictionary<(Vector2, Vector2), GroundTriangle> _edges = [];
    private float[]? _heights;

    public readonly Vector2 Min = least;
    public readonly Vector2 Max = most;
    public readonly List<GroundTriangle> Triangles = [];

    public void AddShape(int area, Paths64 shape)
    {
        if (shape.Count > 0)
            _shapes.Add((area, shape));
    }

    public float Distance(Vector2 point) => Vector2.Distance(point, Vector2.Clamp(point, Min, Max));

    /// <summary>Retriangulates the tile with the obstacles cut out, and removes its links to other tiles.</summary>
    public void Rebuild(Paths64 holes)
    {
        Triangles.Clear();
        _open.Clear();
        foreach (var (area, shape) in _shapes)
        {
            foreach (var path in GroundPolygons.Triangles(GroundPolygons.Difference(shape, holes)))
                AddTriangle(area, path);
        }

        LinkWithin();
    }

    /// <summary>Links this tile with a neighbour, after the old links between the two are gone.</summary>
    public void Link(GroundTile other)
    {
        foreach (var (owner, a, b) in _open)
        {
            foreach (var (theirs, c, d) in other._open)
                TryLink(owner, a, b, theirs, c, d);
        }
    }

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

    /// <summary>The height of the ground at a point of the tile, measured once on a grid of half metres.</summary>
    public float Height(Vector2 point, Func<Vector2, float> measure)
    {
        const int Row = HeightCells + 1;
        if (_heights == null)
        {
            _heights = new float[Row * Row];
            for (var i = 0; i < _heights.Length; i++)
                _heights[i] = measure(Min + new Vector2(i % Row, i / Row) * (Max - Min) / HeightCells);
        }

        var place = Vector2.Clamp((point - Min) / (Max - Min), Vector2.Zero, Vector2.One) * HeightCells;
        var x = Math.Min((int)place.X, HeightCells - 1);
        var z = Math.Min((int)place.Y, HeightCells - 1);
        var right = place.X - x;
        var up = place.Y - z;
        var at = z * Row + x;
        return float.Lerp(
            float.Lerp(_heights[at], _heights[at + 1], right),
            float.Lerp(_heights[at + Row], _heights[at + Row + 1], right),
            up);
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

    private void LinkWithin()
    {
        _edges.Clear();
        foreach (var triangle in Triangles)
        {
            _edges[(triangle.A, triangle.B)] = triangle;
            _edges[(triangle.B, triangle.C)] = triangle;
            _edges[(triangle.C, triangle.A)] = triangle;
        }

        foreach (var ((a, b), owner) in _edges)
        {
            if (_edges.TryGetValue((b, a), out var other))
                owner.Links.Add(new GroundLink(other, b, a));
            else
                _open.Add((owner, a, b));
        }

        // Where area types meet, a corner of one can lie on an edge of the other.
        if (_shapes.Count < 2)
            return;
        for (var i = 0; i < _open.Count; i++)
        {
            for (var k = i + 1; k < _open.Count; k++)
            {
                if (_open[i].Owner.Area != _open[k].Owner.Area)
                    TryLink(_open[i].Owner, _open[i].A, _open[i].B, _open[k].Owner, _open[k].A, _open[k].B);
            }
        }
    }

    /// <summary>Links two triangles where their edges, which run against each other, lie on one line and overlap.</summary>
    private static void TryLink(GroundTriangle one, Vector2 a, Vector2 b, GroundTriangle other, Vector2 c, Vector2 d)
    {
        const float LeastGap = 0.02f;
        var length = Vector2.Distance(a, b);
        if (length < LeastGap)
            return;
        var along = (b - a) / length;
        if (MathF.Abs(GroundTriangle.Cross(along, c - a)) > GroundTriangle.Tolerance
            || MathF.Abs(GroundTriangle.Cross(along, d - a)) > GroundTriangle.Tolerance)
            return;
        var from = MathF.Max(0, Vector2.Dot(d - a, along));
        var to = MathF.Min(length, Vector2.Dot(c - a, along));
        if (to - from < LeastGap)
            return;
        one.Links.Add(new GroundLink(other, a + along * to, a + along * from));
        other.Links.Add(new GroundLink(one, a + along * from, a + along * to));
    }
}
