using System;
using System.Collections.Generic;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>Draws a way as a smooth curve through its points.</summary>
internal static class WayCurve
{
    /// <summary>The length of the straight pieces that the curve is made of, in metres.</summary>
    private const float StepMetres = 0.5f;

    private const int MostSteps = 12;

    /// <returns>The points of the way with others between them. The ends and all given points stay where they are.</returns>
    public static IEnumerable<(Vector3 Place, float Radius)> Through((Vector3 Place, float Radius)[] points)
    {
        yield return points[0];
        for (var i = 0; i + 1 < points.Length; i++)
        {
            var (from, to) = (points[i], points[i + 1]);
            var length = Vector3.Distance(from.Place, to.Place);
            var leave = SlopeAt(points, i) * length;
            var arrive = SlopeAt(points, i + 1) * length;
            var steps = points.Length == 2 ? 1 : Math.Clamp((int)(length / StepMetres), 1, MostSteps);
            for (var step = 1; step <= steps; step++)
            {
                var share = (float)step / steps;
                yield return (Hermite(from.Place, leave, to.Place, arrive, share), float.Lerp(from.Radius, to.Radius, share));
            }
        }
    }

    /// <summary>The direction at a point, which is shorter the sharper the way bends there. Otherwise long pieces would swing out beside a corner.</summary>
    private static Vector3 SlopeAt((Vector3 Place, float Radius)[] points, int index)
    {
        if (index == 0 || index == points.Length - 1)
            return Vector3.Zero;
        var before = Vector3.Normalize(points[index].Place - points[index - 1].Place);
        var after = Vector3.Normalize(points[index + 1].Place - points[index].Place);
        return (before + after) / 2 * MathF.Max(Vector3.Dot(before, after), 0);
    }

    private static Vector3 Hermite(Vector3 from, Vector3 leave, Vector3 to, Vector3 arrive, float share)
    {
        var square = share * share;
        var cube = square * share;
        return from * (2 * cube - 3 * square + 1) + leave * (cube - 2 * square + share) + to * (3 * square - 2 * cube) + arrive * (cube - square);
    }
}
