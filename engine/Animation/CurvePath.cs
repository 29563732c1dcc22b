using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>A Bézier path through local key points, each with two tangent handles.</summary>
public sealed class CurvePath : Component
{
    private const int LengthSteps = 30;

    [Copied]
    private readonly List<CurvePoint> _points = [];

    public IReadOnlyList<CurvePoint> Points => _points;

    /// <summary>The number of points. New points continue from the last one, and removal starts at the end.</summary>
    [NotCopied]
    public int PointCount
    {
        get => _points.Count;
        set
        {
            if (value < _points.Count)
                _points.RemoveRange(Math.Max(value, 0), _points.Count - Math.Max(value, 0));
            while (_points.Count < value)
                _points.Add(new CurvePoint(this) { LocalPosition = _points.Count > 0 ? _points[^1].LocalPosition : default });
        }
    }

    /// <summary>The path's horizontal length in world space.</summary>
    public float HorizontalLength
    {
        get
        {
            var length = 0f;
            for (var i = 1; i < _points.Count; i++)
            {
                var last = PointBetween(i - 1, 0);
                for (var step = 1; step <= LengthSteps; step++)
                {
                    var point = PointBetween(i - 1, (float)step / LengthSteps);
                    length += new Vector2(point.X - last.X, point.Z - last.Z).Length();
                    last = point;
                }
            }

            return length;
        }
    }

    /// <summary>Returns the world position at a fraction of the path, with equal time for each segment.</summary>
    public Vector3 PointAt(float share)
    {
        if (_points.Count < 2)
            return _points.Count == 0 ? Transform.Position : _points[0].Position;
        var place = Math.Clamp(share, 0, 1) * (_points.Count - 1);
        var index = Math.Min((int)place, _points.Count - 2);
        return PointBetween(index, place - index);
    }

    private Vector3 PointBetween(int index, float share)
    {
        var from = _points[index];
        var to = _points[index + 1];
        var left = 1 - share;
        var local = left * left * left * from.LocalPosition
            + 3 * left * left * share * (from.LocalPosition + from.RightHandle)
            + 3 * left * share * share * (to.LocalPosition + to.LeftHandle)
            + share * share * share * to.LocalPosition;
        return Transform.PointToWorld(local);
    }
}
