using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>Meshes parts whose shapes do not blend. Each shape is meshed by itself, which gives straight edges and regular curves.</summary>
internal static class PrimitiveMesher
{
    /// <summary>Shapes that blend over at most this many metres count as separate ones, which simply overlap.</summary>
    private const float SharpBlend = 0.012f;

    /// <summary>The depth inside another shape, in metres, from which a triangle is left out.</summary>
    private const float BuriedDepth = 0.012f;

    /// <summary>The minimum length of the cross product of two edges, which is twice a triangle's area. Smaller triangles are left out.</summary>
    private const float MinNormalLength = 1e-9f;

    /// <summary>The levels of detail, from fine to coarse. The first one that fits a part's triangle budget is used.</summary>
    private static readonly PrimitiveDetail[] Details =
        [new(24, 2, 6), new(24, 1, 6), new(20, 1, 4), new(16, 1, 4), new(20, 0, 3), new(16, 0, 3), new(12, 0, 3), new(8, 0, 3), new(6, 0, 3)];

    /// <returns>The visible triangles, or null if the part has to be blended and simplified instead.</returns>
    public static List<MeshCorner[]>? TryMesh(Part part, Model model)
    {
        if (model.Rig != null || !IsMadeOfPrimitives(part))
            return null;
        return Details.Select(detail => VisibleTriangles(part, model, detail)).FirstOrDefault(triangles => triangles.Count <= part.Triangles);
    }

    private static bool IsMadeOfPrimitives(Part part)
    {
        // Parts that consist only of balls, unless these are beads, are left to the simplifier, which gives two colours an exact common border.
        if ((!part.HasBeads && part.Shapes.All(static shape => shape.Kind == ShapeKind.Ball)) || !part.Shapes.All(IsSupported))
            return false;
        return part.Shapes.Index().All(entry => !part.Shapes.Take(entry.Index).Any(earlier => BlendsWith(entry.Item, earlier)));
    }

    private static bool IsSupported(Shape shape) => !shape.Cuts && shape.Kind switch
    {
        ShapeKind.Way => false,
        // One end sphere must not nearly contain the other.
        ShapeKind.Limb => MathF.Abs(shape.Size.X - shape.Size.Y) < Vector3.Distance(shape.From, shape.To) * 0.95f,
        _ => true,
    };

    private static bool BlendsWith(Shape shape, Shape earlier) =>
        shape.Soft > SharpBlend && (Touches(shape, earlier, shape.Soft) || Touches(earlier, shape, shape.Soft));

    private static bool Touches(Shape shape, Shape other, float distance) =>
        Triangles(shape, Details[^1]).SelectMany(Samples).Any(point => other.Distance(point) < distance);

    private static List<MeshCorner[]> VisibleTriangles(Part part, Model model, PrimitiveDetail detail)
    {
        var visible = new List<MeshCorner[]>();
        foreach (var shape in part.Shapes)
            visible.AddRange(Triangles(shape, detail).Where(triangle => !Samples(triangle).All(point => IsBuried(point, shape, part, model))));
        return visible;
    }

    private static bool IsBuried(Vector3 point, Shape shape, Part part, Model model) =>
        model.Hides(point, part) || part.Shapes.Any(other => other != shape && other.Distance(point) < -BuriedDepth);

    /// <summary>Points that are evenly spread over a triangle, including its corners.</summary>
    private static IEnumerable<Vector3> Samples(MeshCorner[] triangle)
    {
        const int Steps = 4;
        for (var u = 0; u <= Steps; u++)
        {
            for (var v = 0; u + v <= Steps; v++)
                yield return (triangle[0].Position * u + triangle[1].Position * v + triangle[2].Position * (Steps - u - v)) / Steps;
        }
    }

    private static IEnumerable<MeshCorner[]> Triangles(Shape shape, PrimitiveDetail detail)
    {
        var loops = PrimitiveGrid.Of(shape, detail);
        var triangles = loops.Zip(loops.Skip(1), Band).SelectMany(static band => band);
        if (shape.Kind != ShapeKind.Ring)
            triangles = triangles.Concat(Cap(loops[0])).Concat(Cap(loops[^1]));
        return triangles.Where(static triangle => FaceNormal(triangle).Length() > MinNormalLength).Select(FacingOutwards);
    }

    private static IEnumerable<MeshCorner[]> Band(MeshCorner[] upper, MeshCorner[] lower)
    {
        for (var i = 0; i < upper.Length; i++)
        {
            var next = (i + 1) % upper.Length;
            yield return [upper[i], upper[next], lower[next]];
            yield return [upper[i], lower[next], lower[i]];
        }
    }

    private static IEnumerable<MeshCorner[]> Cap(MeshCorner[] loop)
    {
        for (var i = 1; i + 1 < loop.Length; i++)
            yield return [loop[0], loop[i], loop[i + 1]];
    }

    private static MeshCorner[] FacingOutwards(MeshCorner[] triangle)
    {
        var outwards = triangle[0].Normal + triangle[1].Normal + triangle[2].Normal;
        return Vector3.Dot(FaceNormal(triangle), outwards) >= 0 ? triangle : [triangle[0], triangle[2], triangle[1]];
    }

    private static Vector3 FaceNormal(MeshCorner[] triangle) =>
        Vector3.Cross(triangle[1].Position - triangle[0].Position, triangle[2].Position - triangle[0].Position);
}
