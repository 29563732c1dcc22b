using System;
using System.Collections.Generic;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>The borders of a model's finished parts. Later parts follow them, so that no gap or fringe appears between two colours.</summary>
internal sealed class BorderLines
{
    private readonly Dictionary<(Part, Part), List<(Vector3 From, Vector3 To)>> _lines = [];

    public void Add(Part finished, Part other, Vector3 from, Vector3 to)
    {
        if (!_lines.TryGetValue((finished, other), out var lines))
        {
            lines = [];
            _lines[(finished, other)] = lines;
        }

        lines.Add((from, to));
    }

    /// <summary>The lines along which a finished part meets a later one; none if it is not finished or they don't meet.</summary>
    public IReadOnlyList<(Vector3 From, Vector3 To)> Between(Part finished, Part later) => _lines.GetValueOrDefault((finished, later)) ?? [];

    /// <summary>The point on any of the lines that is nearest to another point.</summary>
    public static Vector3 Nearest(IReadOnlyList<(Vector3 From, Vector3 To)> lines, Vector3 point)
    {
        var nearest = lines[0].From;
        foreach (var (from, to) in lines)
        {
            var line = to - from;
            var onLine = from + line * Math.Clamp(Vector3.Dot(point - from, line) / MathF.Max(line.LengthSquared(), 1e-12f), 0, 1);
            if (Vector3.DistanceSquared(onLine, point) < Vector3.DistanceSquared(nearest, point))
                nearest = onLine;
        }

        return nearest;
    }
}
