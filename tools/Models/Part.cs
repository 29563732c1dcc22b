using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>A piece of a model in one colour, whose shapes blend smoothly. Different parts never blend, so the borders between colours stay sharp.</summary>
internal sealed class Part(string name, IReadOnlyList<Shape> shapes)
{
    private readonly (Shape Shape, Vector3 Centre, float Reach)[] _shapes = [.. shapes.Select(static shape => (shape, shape.Centre, shape.Reach))];

    public string Name { get; } = name;

    public IReadOnlyList<Shape> Shapes { get; } = shapes;

    /// <summary>The name of its colour in the palette.</summary>
    public required string Colour { get; init; }

    /// <summary>The size of the grid cells in which the surface is found, in metres. Smaller details are lost.</summary>
    public required float Grid { get; init; }

    /// <summary>The maximum number of triangles.</summary>
    public required int Triangles { get; init; }

    /// <summary>Whether the part is neither joined to other parts nor cut where it lies inside them, because it moves out of them or is very thin.</summary>
    public bool IsLoose { get; init; }

    /// <summary>The mapping of a printed picture that the part shows instead of its colour.</summary>
    public PrintKind Print { get; init; }

    /// <summary>The joint that moves a point of the part, or null.</summary>
    public string? JointAt(Vector3 point)
    {
        var nearest = Shapes[0];
        foreach (var shape in Shapes)
        {
            if (!shape.Cuts && (nearest.Cuts || shape.Distance(point) < nearest.Distance(point)))
                nearest = shape;
        }

        return nearest.Along(point) > 0.5f ? nearest.LastJoint : nearest.Joint;
    }

    /// <summary>The signed distance of a point from the surface, which is negative inside.</summary>
    public float Distance(Vector3 point)
    {
        var distance = 1e9f;
        foreach (var (shape, centre, reach) in _shapes)
        {
            var soft = shape.Soft;
            // A shape whose bounding sphere is too far away can't change the result.
            var minDistance = Vector3.Distance(point, centre) - reach;
            if (shape.Cuts)
            {
                if (minDistance < soft - distance)
                    distance = -SmoothMin(-distance, shape.Distance(point), soft);
            }
            else if (minDistance < distance + soft)
            {
                distance = SmoothMin(distance, shape.Distance(point), soft);
            }
        }

        return distance;
    }

    /// <summary>The direction in which the distance grows fastest, which is the normal of the surface nearby.</summary>
    public Vector3 Normal(Vector3 point)
    {
        // Four corners of a cube give the gradient as well as six neighbours do.
        var step = Grid * 0.25f;
        var gradient = Vector3.Zero;
        foreach (var corner in (ReadOnlySpan<Vector3>)[new(1, -1, -1), new(-1, -1, 1), new(-1, 1, -1), new(1, 1, 1)])
            gradient += corner * Distance(point + corner * step);
        return gradient.LengthSquared() > 1e-20f ? Vector3.Normalize(gradient) : Vector3.UnitY;
    }

    /// <summary>Moves a point that is near the surface onto it.</summary>
    public Vector3 OntoSurface(Vector3 point)
    {
        // The normal is only valid near the surface, so no step is longer than a grid cell.
        for (var i = 0; i < 2; i++)
            point -= Normal(point) * Math.Clamp(Distance(point), -Grid, Grid);
        return point;
    }

    /// <summary>The smaller of two distances, with a smooth transition where they are nearly equal.</summary>
    private static float SmoothMin(float first, float second, float soft)
    {
        var nearness = soft - MathF.Abs(first - second);
        var blend = nearness > 0 ? nearness * nearness / (4 * soft) : 0;
        return MathF.Min(first, second) - blend;
    }
}
