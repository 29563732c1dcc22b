using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Builds camera-facing ribbons through points.</summary>
internal sealed class Ribbon
{
    /// <summary>The cosine of the sharpest bend that gets a mitre join. Sharper ones get a fan of triangles.</summary>
    private const float GentleBend = 0.7f;

    private readonly List<Knot> _knots = [];

    public void Clear() => _knots.Clear();

    /// <summary>Adds a point, unless it coincides with the previous one.</summary>
    public void Add(Vector3 position, float width, Color color)
    {
        if (_knots.Count > 0 && Vector3.DistanceSquared(_knots[^1].Position, position) < 1e-10f)
            return;
        _knots.Add(new Knot(position, width, color.Packed));
    }

    /// <summary>Adds the triangles of the ribbon to a draw list.</summary>
    /// <param name="list">The draw list.</param>
    /// <param name="order">The sort key.</param>
    /// <param name="cornerSteps">The number of triangles that round each corner.</param>
    /// <param name="capSteps">The number of triangles that round each end; 0 cuts it straight.</param>
    public void Draw(DrawList list, Material material, DrawOrder order, int cornerSteps, int capSteps)
    {
        var count = _knots.Count;
        if (count < 2)
            return;
        var segments = count - 1;
        var corners = count - 2;
        var steps = Math.Max(cornerSteps, 1);
        var vertices = list.AddTriangles((segments * 2 + corners * steps + capSteps * 2) * 3, material, null, order);
        WriteSegments(vertices, list);
        var next = segments * 6;
        for (var i = 0; i < corners; i++)
        {
            WriteCorner(vertices.Slice(next, steps * 3), list, _knots[i], _knots[i + 1], _knots[i + 2], steps);
            next += steps * 3;
        }

        WriteCap(vertices.Slice(next, capSteps * 3), list, _knots[0], _knots[1], capSteps);
        WriteCap(vertices.Slice(next + capSteps * 3, capSteps * 3), list, _knots[^1], _knots[^2], capSteps);
    }

    private void WriteSegments(Span<DrawVertex> vertices, DrawList list)
    {
        var startU = 0f;
        for (var i = 0; i + 1 < _knots.Count; i++)
        {
            var from = _knots[i];
            var to = _knots[i + 1];
            var before = i > 0 ? _knots[i - 1].Position : from.Position;
            var after = i + 2 < _knots.Count ? _knots[i + 2].Position : to.Position;
            var fromSide = EdgeAt(list, before, from, to.Position);
            // Seen from the other end, left and right are exchanged.
            var toSide = EdgeAt(list, after, to, from.Position) * -1;
            var endU = startU + Vector3.Distance(from.Position, to.Position);
            WriteSegment(vertices.Slice(i * 6, 6), from, to, fromSide, toSide, startU, endU);
            startU = endU;
        }
    }

    /// <summary>The offset to the ribbon's edge at one end of a segment, mitred where the bend is gentle.</summary>
    private static Vector3 EdgeAt(DrawList list, Vector3 neighbour, in Knot at, Vector3 inner)
    {
        var direction = inner - at.Position;
        var side = list.SideOf(at.Position, direction) * (at.Width / 2);
        var other = at.Position - neighbour;
        if (other == Vector3.Zero)
            return side;
        var bend = Vector3.Dot(Vector3.Normalize(direction), Vector3.Normalize(other));
        if (bend < GentleBend)
            return side;
        // The mitre is the mean of both sides, lengthened so that the ribbon keeps its width.
        var mitre = list.SideOf(at.Position, Vector3.Normalize(direction) + Vector3.Normalize(other));
        return mitre * (at.Width / 2 / MathF.Sqrt((1 + bend) / 2));
    }

    private static void WriteSegment(Span<DrawVertex> vertices, in Knot from, in Knot to, Vector3 fromSide, Vector3 toSide, float startU, float endU)
    {
        vertices[0] = Vertex(from.Position - fromSide, startU, 0, from.Color);
        vertices[1] = Vertex(from.Position + fromSide, startU, 1, from.Color);
        vertices[2] = Vertex(to.Position + toSide, endU, 1, to.Color);
        vertices[3] = vertices[0];
        vertices[4] = vertices[2];
        vertices[5] = Vertex(to.Position - toSide, endU, 0, to.Color);
    }

    /// <summary>Fills the gap on the outer side of a sharp bend with a fan of triangles.</summary>
    private static void WriteCorner(Span<DrawVertex> vertices, DrawList list, in Knot before, in Knot at, in Knot after, int steps)
    {
        if (Vector3.Dot(Vector3.Normalize(at.Position - before.Position), Vector3.Normalize(after.Position - at.Position)) >= GentleBend)
        {
            vertices.Fill(new DrawVertex { Position = at.Position });
            return;
        }

        var half = at.Width / 2;
        var first = list.SideOf(at.Position, at.Position - before.Position);
        var last = list.SideOf(at.Position, after.Position - at.Position);
        var outward = Vector3.Dot(after.Position - at.Position, first) > 0 ? -1 : 1;
        var outerV = outward > 0 ? 1 : 0;
        var previous = first * outward;
        for (var i = 0; i < steps; i++)
        {
            var mixed = Vector3.Lerp(first, last, (i + 1f) / steps) * outward;
            var side = mixed.LengthSquared() > 1e-8f ? Vector3.Normalize(mixed) : previous;
            WriteFanTriangle(vertices.Slice(i * 3, 3), at, previous * half, side * half, outerV);
            previous = side;
        }
    }

    private static void WriteCap(Span<DrawVertex> vertices, DrawList list, in Knot end, in Knot inner, int steps)
    {
        var half = end.Width / 2;
        var side = list.SideOf(end.Position, end.Position - inner.Position);
        var away = Vector3.Normalize(end.Position - inner.Position);
        for (var i = 0; i < steps; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / steps);
            var (nextSin, nextCos) = MathF.SinCos(MathF.PI * (i + 1) / steps);
            WriteFanTriangle(vertices.Slice(i * 3, 3), end, (side * cos + away * sin) * half, (side * nextCos + away * nextSin) * half, outerV: 1);
        }
    }

    private static void WriteFanTriangle(Span<DrawVertex> vertices, in Knot at, Vector3 from, Vector3 to, float outerV)
    {
        vertices[0] = Vertex(at.Position, 0, 0.5f, at.Color);
        vertices[1] = Vertex(at.Position + from, 0, outerV, at.Color);
        vertices[2] = Vertex(at.Position + to, 0, outerV, at.Color);
    }

    private static DrawVertex Vertex(Vector3 position, float u, float v, uint color) => new() { Position = position, Uv = new Vector2(u, v), Color = color };

    /// <summary>A point of the ribbon.</summary>
    private readonly record struct Knot(Vector3 Position, float Width, uint Color);
}
