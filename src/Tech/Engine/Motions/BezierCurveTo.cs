using System;
using System.Collections.Generic;
using System.Numerics;

namespace Tech.Engine.Motions;

/// <summary>Moves along a Bézier curve through its first and last control points.</summary>
public sealed class BezierCurveTo : Motion
{
    private readonly Vector3[] _points;

    public BezierCurveTo(Vector3 p1, Vector3 p2, Vector3 p3, Vector3 p4, float duration)
    {
        _points = [p1, p2, p3, p4];
        _duration = duration;
    }

    /// <summary>Evaluates a Bézier curve with any number of control points.</summary>
    public static Vector3 MakeBezierCurve(IReadOnlyList<Vector3> points, float progress)
    {
        Span<Vector3> between = stackalloc Vector3[points.Count];
        for (var i = 0; i < between.Length; i++)
            between[i] = points[i];
        for (var count = between.Length - 1; count > 0; count--)
        {
            for (var i = 0; i < count; i++)
                between[i] = Vector3.Lerp(between[i], between[i + 1], progress);
        }

        return between[0];
    }

    public override void Update(MotionPhysical physical)
    {
        base.Update(physical);
        physical.Position = MakeBezierCurve(_points, Progression);
    }
}
