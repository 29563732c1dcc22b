using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Computes the outlines of obstacles on the ground, seen from above.</summary>
internal static class GroundOutline
{
    /// <summary>Returns the outline of a rounded box. The rounding is approximated by a hexagon, to keep paths simple.</summary>
    /// <param name="radius">The radius of the rounded edges.</param>
    /// <param name="sides">The half-extent vectors of the box.</param>
    public static Vector2[] Of(Vector2 centre, float radius, params ReadOnlySpan<Vector2> sides)
    {
        // The outline has the edges of both the box and the hexagon. They follow each other by direction: first all forwards, then all backwards.
        var halfEdges = new List<Vector2>(6);
        foreach (var side in sides)
            Add(halfEdges, side);
        if (radius > 0)
        {
            var halfHexagonEdge = radius / MathF.Sqrt(3);
            for (var i = 0; i < 3; i++)
                Add(halfEdges, new Vector2(MathF.Cos(i * MathF.PI / 3), MathF.Sin(i * MathF.PI / 3)) * halfHexagonEdge);
        }

        halfEdges.Sort(static (a, b) => MathF.Atan2(a.Y, a.X).CompareTo(MathF.Atan2(b.Y, b.X)));
        var outline = new Vector2[halfEdges.Count * 2];
        var corner = centre;
        foreach (var halfEdge in halfEdges)
            corner -= halfEdge;
        for (var i = 0; i < outline.Length; i++)
        {
            outline[i] = corner;
            corner += (i < halfEdges.Count ? 2 : -2) * halfEdges[i % halfEdges.Count];
        }

        return outline;
    }

    /// <summary>Returns the outline of a collider's shape.</summary>
    public static Vector2[] Of(in RoundedBox shape) =>
        Of(Flat(shape.Centre), shape.Radius, Flat(shape.X), Flat(shape.Y), Flat(shape.Z));

    /// <summary>Projects a point onto the x-z plane.</summary>
    public static Vector2 Flat(Vector3 point) => new(point.X, point.Z);

    private static void Add(List<Vector2> edges, Vector2 edge)
    {
        if (edge.LengthSquared() < 1e-8f)
            return;
        // Edges are sorted by angle, so all must point into the same half-plane.
        var isReversed = edge.Y < 0 || (edge.Y == 0 && edge.X < 0);
        edges.Add(isReversed ? -edge : edge);
    }
}
