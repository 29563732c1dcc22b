using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>A path of cubic Bézier curves through points relative to its object.</summary>
public sealed class CurvePath : Component
{
    private const int StepsPerSegment = 30;

    [Copied]
    private readonly List<CurvePoint> _points = [];

    public IReadOnlyList<CurvePoint> Points => _points;

    /// <summary>The number of points. Setting it adds copies of the last position, or removes points from the end.</summary>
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

    /// <summary>The path's length in world space, without differences in height.</summary>
    public float HorizontalLength
    {
        get
        {
            var length = 0f;
            for (var i = 1; i < _points.Count; i++)
            {
                var last = PointOnSegment(i - 1, 0);
                for (var step = 1; step <= StepsPerSegment; step++)
                {
                    var point = PointOnSegment(i - 1, (float)step / StepsPerSegment);
                    length += new Vector2(point.X - last.X, point.Z - last.Z).Length();
                    last = point;
                }
            }

            return length;
        }
    }

    /// <summary>Returns the world position at a fraction of the path, from 0 to 1. Each segment takes up the same part, whatever its length.</summary>
    public Vector3 PointAt(float fraction)
    {
        if (_points.Count < 2)
            return _points.Count == 0 ? Transform.Position : _points[0].Position;
        var segmentPosition = Math.Clamp(fraction, 0, 1) * (_points.Count - 1);
        var index = Math.Min((int)segmentPosition, _points.Count - 2);
        return PointOnSegment(index, segmentPosition - index);
    }

    private Vector3 PointOnSegment(int index, float fraction)
    {
        var from = _points[index];
        var to = _points[index + 1];
        var remaining = 1 - fraction;
        var local = remaining * remaining * remaining * from.LocalPosition
            + 3 * remaining * remaining * fraction * (from.LocalPosition + from.RightHandle)
            + 3 * remaining * fraction * fraction * (to.LocalPosition + to.LeftHandle)
            + fraction * fraction * fraction * to.LocalPosition;
        return Transform.PointToWorld(local);
    }
}
