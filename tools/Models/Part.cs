using System;
using System.Collections.Generic;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>A piece of a model in one colour: shapes that melt together. It never melts into other parts, so its border stays sharp.</summary>
internal sealed class Part(string name, IReadOnlyList<Shape> shapes)
{
    private readonly (Shape Shape, Vector3 Centre, float Reach)[] _shapes =
        [.. System.Linq.Enumerable.Select(shapes, static shape => (shape, shape.Centre, shape.Reach))];

    public string Name { get; } = name;

    public IReadOnlyList<Shape> Shapes { get; } = shapes;

    public required string Colour { get; init; }

    /// <summary>The size of the cells in which the surface is found; nothing smaller survives.</summary>
    public required float Grid { get; init; }

    /// <summary>How many triangles may stay.</summary>
    public required int Triangles { get; init; }

    /// <summary>Whether other parts leave it alone: it moves out of them, or is too thin to be joined to them.</summary>
    public bool IsLoose { get; init; }

    /// <summary>How the picture of a piece of clothing is laid over it, in place of the part's one colour.</summary>
    public PrintKind Print { get; init; }

    /// <summary>The joint that moves a place, or null.</summary>
    public string? JointAt(Vector3 place)
    {
        var nearest = Shapes[0];
        foreach (var shape in Shapes)
        {
            if (!shape.Cuts && (nearest.Cuts || shape.Distance(place) < nearest.Distance(place)))
                nearest = shape;
        }

        return nearest.Along(place) > 0.5f ? nearest.LastJoint : nearest.Joint;
    }

    /// <summary>How far a place is from the surface; inside it is less than 0.</summary>
    public float Distance(Vector3 place)
    {
        var distance = 1e9f;
        foreach (var (shape, centre, reach) in _shapes)
        {
            var soft = shape.Soft;
            var atLeast = Vector3.Distance(place, centre) - reach;
            if (shape.Cuts)
            {
                if (atLeast < soft - distance)
                    distance = -Melted(-distance, shape.Distance(place), soft);
            }
            else if (atLeast < distance + soft)
            {
                distance = Melted(distance, shape.Distance(place), soft);
            }
        }

        return distance;
    }

    public Vector3 Normal(Vector3 place)
    {
        // Four corners of a cube give the slope as well as six neighbours do.
        var step = Grid * 0.25f;
        var slope = Vector3.Zero;
        foreach (var corner in (ReadOnlySpan<Vector3>)[new(1, -1, -1), new(-1, -1, 1), new(-1, 1, -1), new(1, 1, 1)])
            slope += corner * Distance(place + corner * step);
        return slope.LengthSquared() > 1e-20f ? Vector3.Normalize(slope) : Vector3.UnitY;
    }

    /// <summary>Moves a place that is near the surface onto it.</summary>
    public Vector3 OntoSurface(Vector3 place)
    {
        // More than a cell away the slope says nothing about the nearest surface.
        for (var i = 0; i < 2; i++)
            place -= Normal(place) * Math.Clamp(Distance(place), -Grid, Grid);
        return place;
    }

    private static float Melted(float first, float second, float soft)
    {
        var nearness = soft - MathF.Abs(first - second);
        var melt = nearness > 0 ? nearness * nearness / (4 * soft) : 0;
        return MathF.Min(first, second) - melt;
    }
}
