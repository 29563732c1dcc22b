using System.Collections.Generic;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>Divides a triangle and bends it to its normals (Phong tessellation), so that simplified models show round outlines in large portraits.</summary>
internal static class RoundedTriangle
{
    /// <summary>How far the points move onto the bent surface; 1 would bulge.</summary>
    private const float Roundness = 0.75f;

    /// <param name="a">The first corner.</param>
    /// <param name="b">The second corner.</param>
    /// <param name="c">The third corner.</param>
    /// <param name="steps">Into how many parts each side is divided.</param>
    public static IEnumerable<(PortraitCorner A, PortraitCorner B, PortraitCorner C)> Of(PortraitCorner a, PortraitCorner b, PortraitCorner c, int steps)
    {
        for (var i = 0; i < steps; i++)
        {
            for (var j = 0; i + j < steps; j++)
            {
                yield return (At(i, j), At(i + 1, j), At(i, j + 1));
                if (i + j + 1 < steps)
                    yield return (At(i + 1, j), At(i + 1, j + 1), At(i, j + 1));
            }
        }

        PortraitCorner At(int i, int j) => Point(a, b, c, (float)i / steps, (float)j / steps);
    }

    private static PortraitCorner Point(PortraitCorner a, PortraitCorner b, PortraitCorner c, float ofB, float ofC)
    {
        var ofA = 1 - ofB - ofC;
        var flat = a.Place * ofA + b.Place * ofB + c.Place * ofC;
        var bent = OntoPlane(flat, a) * ofA + OntoPlane(flat, b) * ofB + OntoPlane(flat, c) * ofC;
        return new PortraitCorner(
            Vector3.Lerp(flat, bent, Roundness),
            a.Normal * ofA + b.Normal * ofB + c.Normal * ofC,
            a.Uv * ofA + b.Uv * ofB + c.Uv * ofC,
            a.Openness * ofA + b.Openness * ofB + c.Openness * ofC);
    }

    /// <summary>The nearest point on the plane that touches the surface at a corner.</summary>
    private static Vector3 OntoPlane(Vector3 point, PortraitCorner corner)
    {
        var normal = Vector3.Normalize(corner.Normal);
        return point - normal * Vector3.Dot(point - corner.Place, normal);
    }
}
