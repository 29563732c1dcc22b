using System;
using System.Collections.Generic;
using System.Numerics;

namespace Tech.Engine.Splines;

/// <summary>A smooth curve through world points, each with two tangent handles. Every section takes the same time.</summary>
public sealed class KeyPointCurve
{
    private const int StepsInSection = 10;

    private readonly List<KeyPoint> _points = [];

    public IReadOnlyList<KeyPoint> Points => _points;

    /// <summary>The curve's horizontal length, ignoring height.</summary>
    public float LengthFromAbove
    {
        get
        {
            var steps = (_points.Count - 1) * StepsInSection;
            var length = 0f;
            for (var i = 0; i < steps; i++)
            {
                var step = GetPoint((i + 1f) / steps) - GetPoint((float)i / steps);
                length += MathF.Sqrt(step.X * step.X + step.Z * step.Z);
            }

            return length;
        }
    }

    /// <summary>Sets the number of points, keeping the existing ones.</summary>
    public void SetCount(int count)
    {
        while (_points.Count < count)
            _points.Add(new KeyPoint());
        _points.RemoveRange(count, _points.Count - count);
    }

    /// <summary>Returns the point at a time from 0 to 1.</summary>
    public Vector3 GetPoint(float time)
    {
        var sections = _points.Count - 1;
        var sectionTime = Math.Clamp(time, 0, 1) * sections;
        var section = Math.Min((int)sectionTime, sections - 1);
        var from = _points[section];
        var to = _points[section + 1];
        return CubicBezierCurve.Interpolate(
            from.Position, from.Position + from.RightHandle, to.Position + to.LeftHandle, to.Position, sectionTime - section);
    }

    /// <summary>A point of the curve, with the handles that shape the sections on both sides.</summary>
    public sealed class KeyPoint
    {
        public Vector3 Position { get; set; }

        /// <summary>The left handle, relative to the point.</summary>
        public Vector3 LeftHandle { get; set; }

        /// <summary>The right handle, relative to the point.</summary>
        public Vector3 RightHandle { get; set; }
    }
}
