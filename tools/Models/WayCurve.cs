using System;
using System.Collections.Generic;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>Turns the points of a way into a smooth curve.</summary>
internal static class WayCurve
{
    /// <summary>The minimum length in metres of the pieces between two given points. Points that are closer are joined by one piece.</summary>
    private const float StepMetres = 0.5f;

    /// <summary>The maximum number of pieces between two given points.</summary>
    private const int MaxSteps = 12;

    /// <returns>All given points, with further ones between them.</returns>
    public static IEnumerable<(Vector3 Position, float Radius)> Through((Vector3 Position, float Radius)[] points)
    {
        yield return points[0];
        for (var i = 0; i + 1 < points.Length; i++)
        {
            var from = points[i];
            var to = points[i + 1];
            var length = Vector3.Distance(from.Position, to.Position);
            var fromTangent = TangentAt(points, i) * length;
            var toTangent = TangentAt(points, i + 1) * length;
            var steps = points.Length == 2 ? 1 : Math.Clamp((int)(length / StepMetres), 1, MaxSteps);
            for (var step = 1; step <= steps; step++)
            {
                var progress = (float)step / steps;
                yield return (Hermite(from.Position, fromTangent, to.Position, toTangent, progress), float.Lerp(from.Radius, to.Radius, progress));
            }
        }
    }

    /// <summary>The tangent at a point. It is shorter the more sharply the way bends there, or long pieces would swing out beside a corner.</summary>
    private static Vector3 TangentAt((Vector3 Position, float Radius)[] points, int index)
    {
        if (index == 0 || index == points.Length - 1)
            return Vector3.Zero;
        var before = Vector3.Normalize(points[index].Position - points[index - 1].Position);
        var after = Vector3.Normalize(points[index + 1].Position - points[index].Position);
        return (before + after) / 2 * MathF.Max(Vector3.Dot(before, after), 0);
    }

    private static Vector3 Hermite(Vector3 from, Vector3 fromTangent, Vector3 to, Vector3 toTangent, float progress)
    {
        var square = progress * progress;
        var cube = square * progress;
        return from * (2 * cube - 3 * square + 1) + fromTangent * (cube - 2 * square + progress)
            + to * (3 * square - 2 * cube) + toTangent * (cube - square);
    }
}
