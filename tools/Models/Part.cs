using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Runtime.Intrinsics;

namespace WrenfoldTools.Models;

/// <summary>A piece of a model in one colour, whose shapes blend smoothly. Different parts never blend, so the borders between colours stay sharp.</summary>
internal sealed class Part(string name, IReadOnlyList<Shape> shapes)
{
    /// <summary>A distance in metres that is larger than any model.</summary>
    private const float FarAway = 1e9f;

    // The corners at which the gradient is measured, and the point itself.
    private static readonly Vector256<float> GradientX = Vector256.Create(1f, -1, -1, 1, 0, 0, 0, 0);
    private static readonly Vector256<float> GradientY = Vector256.Create(-1f, -1, 1, 1, 0, 0, 0, 0);
    private static readonly Vector256<float> GradientZ = Vector256.Create(-1f, 1, -1, 1, 0, 0, 0, 0);

    private readonly (Shape Shape, Vector3 Centre, float Reach)[] _shapes = [.. shapes.Select(static shape => (shape, shape.Centre, shape.Reach))];

    public string Name { get; } = name;

    public IReadOnlyList<Shape> Shapes { get; } = shapes;

    /// <summary>The name of its colour in the palette.</summary>
    public required string Colour { get; init; }

    /// <summary>The size of the grid cells in which the surface is found, in metres. Smaller details are lost.</summary>
    public required float Grid { get; init; }

    /// <summary>The number of triangles to which its surface is simplified. In a fine mesh it may have more.</summary>
    public required int Triangles { get; init; }

    /// <summary>Whether the part is neither joined to other parts nor cut where it lies inside them, because it moves out of them or is very thin.</summary>
    public bool IsLoose { get; init; }

    /// <summary>Whether each ball is meshed by itself, which keeps small separate balls round.</summary>
    public bool HasBeads { get; init; }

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
    public float Distance(Vector3 point) => Distances(Vectors8.Of(point))[0];

    /// <summary>The signed distances of several points from the surface, which are negative inside.</summary>
    public Vector256<float> Distances(in Vectors8 points)
    {
        var distances = Vector256.Create(FarAway);
        foreach (var (shape, centre, reach) in _shapes)
        {
            var soft = Vector256.Create(shape.Soft);
            // A shape whose bounding sphere is too far away can't change the result.
            var minDistances = (points - centre).Length() - Vector256.Create(reach);
            var isNear = Vector256.LessThan(minDistances, shape.Cuts ? soft - distances : distances + soft);
            if (isNear.ExtractMostSignificantBits() == 0)
                continue;
            var toShape = shape.Distances(points);
            var blended = shape.Cuts ? -SmoothMin(-distances, toShape, soft) : SmoothMin(distances, toShape, soft);
            distances = Vector256.ConditionalSelect(isNear, blended, distances);
        }

        return distances;
    }

    /// <summary>The direction in which the distance grows fastest, which is the normal of the surface nearby.</summary>
    public Vector3 Normal(Vector3 point) => Measure(point).Normal;

    /// <summary>The signed distance of a point from the surface, and the normal of the surface nearby.</summary>
    public (float Distance, Vector3 Normal) Measure(Vector3 point)
    {
        // Four corners of a cube give the gradient as well as six neighbours do.
        var step = Grid * 0.25f;
        var distances = Distances(new Vectors8(GradientX * step, GradientY * step, GradientZ * step) + point);
        var gradient = new Vector3(distances[0], -distances[0], -distances[0])
            + new Vector3(-distances[1], -distances[1], distances[1])
            + new Vector3(-distances[2], distances[2], -distances[2])
            + new Vector3(distances[3]);
        return (distances[4], gradient.LengthSquared() > 1e-20f ? Vector3.Normalize(gradient) : Vector3.UnitY);
    }

    /// <summary>Moves a point that is near the surface onto it.</summary>
    public Vector3 OntoSurface(Vector3 point)
    {
        // The normal is only valid near the surface, so no step is longer than a grid cell.
        for (var i = 0; i < 2; i++)
        {
            var (distance, normal) = Measure(point);
            point -= normal * Math.Clamp(distance, -Grid, Grid);
        }

        return point;
    }

    /// <summary>The smaller of two distances, with a smooth transition where they are nearly equal.</summary>
    private static Vector256<float> SmoothMin(Vector256<float> first, Vector256<float> second, Vector256<float> soft)
    {
        var nearness = soft - Vector256.Abs(first - second);
        var isBlended = Vector256.GreaterThan(nearness, Vector256<float>.Zero);
        var blend = Vector256.ConditionalSelect(isBlended, nearness * nearness / (soft * 4), Vector256<float>.Zero);
        return Vector256.Min(first, second) - blend;
    }
}
