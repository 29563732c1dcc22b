using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Models;

/// <summary>Describes the surface of a single shape as closed loops of corners, from its top to its bottom or, for a ring, around its tube.</summary>
internal static class PrimitiveGrid
{
    /// <summary>Roundings above this radius, in metres, are part of the shape's outline and are never made sharp.</summary>
    private const float MaxSharpenedRounding = 0.04f;

    /// <returns>Loops with equal numbers of corners, in the model's space.</returns>
    public static List<MeshCorner[]> Of(Shape shape, PrimitiveDetail detail)
    {
        var loops = shape.Kind switch
        {
            ShapeKind.Block => Block(shape, detail),
            ShapeKind.Drum => Drum(shape, detail),
            ShapeKind.Ring => Ring(shape, detail),
            ShapeKind.Ball => Ball(shape, detail),
            _ => Limb(shape, detail),
        };
        var rotation = shape.Kind == ShapeKind.Limb ? RotationAlong(shape.To - shape.From) : shape.Rotation;
        return [.. loops.Select(loop => loop.Select(ToModel).ToArray())];

        MeshCorner ToModel(MeshCorner corner) =>
            new(shape.From + Vector3.Transform(corner.Position, rotation), Vector3.Transform(corner.Normal, rotation));
    }

    private static IEnumerable<IEnumerable<MeshCorner>> Block(Shape shape, PrimitiveDetail detail)
    {
        var (radius, steps) = Bevel(shape, detail);
        var core = shape.Size - new Vector3(radius);
        (int X, int Z)[] quadrants = [(1, 1), (-1, 1), (-1, -1), (1, -1)];
        return Latitudes(steps).Select(latitude => quadrants.SelectMany((signs, quadrant) => Enumerable.Range(0, steps + 1).Select(step =>
        {
            var normal = Direction((quadrant + (float)step / steps) * MathF.PI / 2, latitude.Angle);
            return new MeshCorner(core * new Vector3(signs.X, latitude.Sign, signs.Z) + normal * radius, normal);
        })));
    }

    private static IEnumerable<IEnumerable<MeshCorner>> Drum(Shape shape, PrimitiveDetail detail)
    {
        var (radius, steps) = Bevel(shape, detail);
        var core = shape.Size - new Vector3(radius);
        var longitudes = Longitudes(MathF.Max(shape.Size.X, shape.Size.Z), detail);
        return Latitudes(steps).Select(latitude => longitudes.Select(longitude =>
        {
            var normal = Direction(longitude, latitude.Angle);
            return new MeshCorner(core * (Direction(longitude, 0) with { Y = latitude.Sign }) + normal * radius, normal);
        }));
    }

    private static IEnumerable<IEnumerable<MeshCorner>> Ring(Shape shape, PrimitiveDetail detail)
    {
        var longitudes = Longitudes(shape.Size.X + shape.Size.Y, detail);
        return Enumerable.Range(0, detail.TubeSides + 1).Select(step => longitudes.Select(longitude =>
        {
            var normal = Direction(longitude, -MathF.Tau * (step % detail.TubeSides) / detail.TubeSides);
            return new MeshCorner(Direction(longitude, 0) * shape.Size.X + normal * shape.Size.Y, normal);
        }));
    }

    private static IEnumerable<IEnumerable<MeshCorner>> Ball(Shape shape, PrimitiveDetail detail)
    {
        var longitudes = Longitudes(shape.Reach, detail);
        return Latitudes(Math.Max(longitudes.Length / 4, 2)).Select(latitude => longitudes.Select(longitude =>
        {
            var direction = Direction(longitude, latitude.Angle);
            return new MeshCorner(direction * shape.Size, Vector3.Normalize(direction / shape.Size));
        }));
    }

    /// <summary>Describes a limb that points along the y axis from its first end.</summary>
    private static IEnumerable<IEnumerable<MeshCorner>> Limb(Shape shape, PrimitiveDetail detail)
    {
        var longitudes = Longitudes(MathF.Max(shape.Size.X, shape.Size.Y), detail);
        var far = Vector3.UnitY * Vector3.Distance(shape.From, shape.To);
        // The sides of a tapered limb are tangents of both end spheres, and so meet them off their equators.
        var slope = MathF.Asin((shape.Size.X - shape.Size.Y) / far.Y);
        var steps = Math.Max(longitudes.Length / 4, 1);
        var upper = Enumerable.Range(0, steps + 1).Select(step => (Angle: float.Lerp(MathF.PI / 2, slope, (float)step / steps), IsFar: true));
        var lower = Enumerable.Range(0, steps + 1).Select(step => (Angle: float.Lerp(slope, -MathF.PI / 2, (float)step / steps), IsFar: false));
        return upper.Concat(lower).Select(latitude => longitudes.Select(longitude =>
        {
            var normal = Direction(longitude, latitude.Angle);
            return new MeshCorner(latitude.IsFar ? far + normal * shape.Size.Y : normal * shape.Size.X, normal);
        }));
    }

    /// <summary>The radius of the edges, and the number of faces across them.</summary>
    /// <remarks>A sharp edge is a bevel of radius 0, so that each side keeps its own normal.</remarks>
    private static (float Radius, int Steps) Bevel(Shape shape, PrimitiveDetail detail) =>
        detail.BevelSteps == 0 && shape.Rounding <= MaxSharpenedRounding ? (0, 1) : (shape.Rounding, Math.Max(detail.BevelSteps, 1));

    /// <summary>Angles from the top down to the equator, and then from the equator down to the bottom.</summary>
    private static IEnumerable<(float Angle, int Sign)> Latitudes(int steps)
    {
        for (var step = steps; step >= 0; step--)
            yield return (MathF.PI / 2 * step / steps, 1);
        for (var step = 0; step <= steps; step++)
            yield return (-MathF.PI / 2 * step / steps, -1);
    }

    /// <summary>The angles of the corners of a loop, whose number depends on its radius.</summary>
    private static float[] Longitudes(float radiusMetres, PrimitiveDetail detail)
    {
        var (min, max) = radiusMetres switch
        {
            < 0.06f => (6, 12),
            < 0.15f => (8, 16),
            < 0.5f => (12, 24),
            _ => (16, 24),
        };
        var sides = Math.Clamp(detail.Sides, min, max);
        return [.. Enumerable.Range(0, sides).Select(side => MathF.Tau * side / sides)];
    }

    /// <remarks>Rounding makes the poles and the axes exact, so that corners at the same position are equal.</remarks>
    private static Vector3 Direction(float longitude, float latitude)
    {
        const float Steps = 1e5f;
        var (up, outwards) = MathF.SinCos(latitude);
        var (z, x) = MathF.SinCos(longitude);
        return Vector3.Round(new Vector3(x * outwards, up, z * outwards) * Steps) / Steps;
    }

    /// <summary>The rotation that turns the y axis to a direction.</summary>
    private static Quaternion RotationAlong(Vector3 axis) =>
        Rotations.Looking(axis, MathF.Abs(Vector3.Normalize(axis).Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY) * Rotations.FromEuler(90, 0, 0);
}
