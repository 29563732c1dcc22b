using System.Collections.Generic;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>Divides a triangle and bends it to its normals (Phong tessellation), so that simplified models show round outlines in large portraits.</summary>
internal static class RoundedTriangle
{
    /// <summary>Into how many parts each side is divided.</summary>
    private const int Steps = 3;

    /// <summary>How far the points move onto the bent surface; 1 would bulge.</summary>
    private const float Roundness = 0.75f;

    public static IEnumerable<(PortraitCorner A, PortraitCorner B, PortraitCorner C)> Of(PortraitCorner a, PortraitCorner b, PortraitCorner c)
    {
        for (var i = 0; i < Steps; i++)
        {
            for (var j = 0; i + j < Steps; j++)
            {
                yield return (At(i, j), At(i + 1, j), At(i, j + 1));
                if (i + j + 1 < Steps)
                    yield return (At(i + 1, j), At(i + 1, j + 1), At(i, j + 1));
            }
        }

        PortraitCorner At(int i, int j) => Point(a, b, c, (float)i / Steps, (float)j / Steps);
    }

    private static PortraitCorner Point(PortraitCorner a, PortraitCorner b, PortraitCorner c, float ofB, float ofC)
    {
        var ofA = 1 - ofB - ofC;
        var flat = a.Place * ofA + b.Place * ofB + c.Place * ofC;
        var bent = OntoPlane(flat, a) * ofA + OntoPlane(flat, b) * ofB + OntoPlane(flat, c) * ofC;
        return new PortraitCorner(Vector3.Lerp(flat, bent, Roundness), a.Normal * ofA + b.Normal * ofB + c.Normal * ofC, a.Uv * ofA + b.Uv * ofB + c.Uv * ofC);
    }

    /// <summary>The nearest point on the plane that touches the surface at a corner.</summary>
    private static Vector3 OntoPlane(Vector3 point, PortraitCorner corner)
    {
        var normal = Vector3.Normalize(corner.Normal);
        return point - normal * Vector3.Dot(point - corner.Place, normal);
    }
}
