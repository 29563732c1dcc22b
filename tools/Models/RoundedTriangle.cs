using System;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>Divides a triangle and bends it to its normals (Phong tessellation), which gives simplified models round outlines in large portraits.</summary>
internal static class RoundedTriangle
{
    /// <summary>The share of the way that points move towards the curved surface. With 1, models would bulge.</summary>
    private const float Roundness = 0.75f;

    /// <summary>The number of points in a triangle whose sides are divided into some steps.</summary>
    public static int PointCount(int steps) => (steps + 1) * (steps + 2) / 2;

    /// <summary>Calculates the points of a divided triangle in rows: the first row is the side from a to c, and the last one is the corner b.</summary>
    /// <param name="steps">The number of parts into which each side is divided.</param>
    public static void Divide(PortraitCorner a, PortraitCorner b, PortraitCorner c, int steps, Span<PortraitCorner> points)
    {
        var next = 0;
        for (var i = 0; i <= steps; i++)
            for (var j = 0; i + j <= steps; j++)
                points[next++] = Interpolate(a, b, c, (float)i / steps, (float)j / steps);
    }

    /// <summary>The point with the given barycentric coordinates.</summary>
    private static PortraitCorner Interpolate(PortraitCorner a, PortraitCorner b, PortraitCorner c, float v, float w)
    {
        var u = 1 - v - w;
        var flat = a.Position * u + b.Position * v + c.Position * w;
        var curved = OntoPlane(flat, a) * u + OntoPlane(flat, b) * v + OntoPlane(flat, c) * w;
        return new PortraitCorner(
            Vector3.Lerp(flat, curved, Roundness),
            a.Normal * u + b.Normal * v + c.Normal * w,
            a.Uv * u + b.Uv * v + c.Uv * w,
            a.Light * u + b.Light * v + c.Light * w);
    }

    /// <summary>Projects a point onto the tangent plane of the surface at a corner.</summary>
    private static Vector3 OntoPlane(Vector3 point, PortraitCorner corner)
    {
        var normal = Vector3.Normalize(corner.Normal);
        return point - normal * Vector3.Dot(point - corner.Position, normal);
    }
}
