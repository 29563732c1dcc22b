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
            _lines[(finished, other)] = lines = [];
        lines.Add((from, to));
    }

    /// <summary>The lines of a finished part where it meets a later one; none if it is not finished or they don't meet.</summary>
    public IReadOnlyList<(Vector3 From, Vector3 To)> Between(Part finished, Part later) => _lines.GetValueOrDefault((finished, later)) ?? [];

    /// <summary>The place on any of the lines that is nearest to another place.</summary>
    public static Vector3 Nearest(IReadOnlyList<(Vector3 From, Vector3 To)> lines, Vector3 place)
    {
        var best = lines[0].From;
        foreach (var (from, to) in lines)
        {
            var way = to - from;
            var on = from + way * System.Math.Clamp(Vector3.Dot(place - from, way) / System.MathF.Max(way.LengthSquared(), 1e-12f), 0, 1);
            if (Vector3.DistanceSquared(on, place) < Vector3.DistanceSquared(best, place))
                best = on;
        }

        return best;
    }
}
