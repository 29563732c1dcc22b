using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Computes an obstacle's footprint on the ground.</summary>
internal static class GroundOutline
{
    /// <summary>Returns the footprint of an oriented rounded box. Rounded edges are approximated by hexagons, to keep paths simple.</summary>
    /// <param name="centre">The middle.</param>
    /// <param name="radius">The radius of the rounded edges.</param>
    /// <param name="sides">The half-extent vectors of the box.</param>
    public static Vector2[] Of(Vector2 centre, float radius, params ReadOnlySpan<Vector2> sides)
    {
        // Seen from above a box is framed by its sides in the order of their directions, each used twice; so is a hexagon.
        var frame = new List<Vector2>(6);
        foreach (var side in sides)
            Add(frame, side);
        if (radius > 0)
        {
            var edge = radius / MathF.Sqrt(3);
            for (var i = 0; i < 3; i++)
                Add(frame, new Vector2(MathF.Cos(i * MathF.PI / 3), MathF.Sin(i * MathF.PI / 3)) * edge);
        }

        frame.Sort(static (a, b) => MathF.Atan2(a.Y, a.X).CompareTo(MathF.Atan2(b.Y, b.X)));
        var outline = new Vector2[frame.Count * 2];
        var corner = centre;
        foreach (var side in frame)
            corner -= side;
        for (var i = 0; i < outline.Length; i++)
        {
            outline[i] = corner;
            corner += (i < frame.Count ? 2 : -2) * frame[i % frame.Count];
        }

        return outline;
    }

    public static Vector2[] Of(in RoundedBox shape) =>
        Of(Flat(shape.Centre), shape.Radius, Flat(shape.X), Flat(shape.Y), Flat(shape.Z));

    public static Vector2 Flat(Vector3 point) => new(point.X, point.Z);

    private static void Add(List<Vector2> frame, Vector2 side)
    {
        if (side.LengthSquared() > 1e-8f)
            frame.Add(side.Y < 0 || (side.Y == 0 && side.X < 0) ? -side : side);
    }
}
