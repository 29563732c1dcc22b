using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>A smooth line through key points below its object, each with two handles that pull the line.</summary>
public sealed class CurvePath : Component
{
    private const int LengthSteps = 30;

    [Copied]
    private readonly List<CurvePoint> _points = [];

    public IReadOnlyList<CurvePoint> Points => _points;

    /// <summary>Adding points continues at the last one; taking away starts at the end.</summary>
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

    /// <summary>The length of the line in the world, heights left out.</summary>
    public float LengthFromAbove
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

    /// <summary>The point of the world at a share of the way; every stretch between two key points counts the same.</summary>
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
