using System.Numerics;

namespace GameEngine;

/// <summary>A point of a <see cref="CurvePath"/>, with its two Bézier handles.</summary>
public sealed class CurvePoint
{
    private readonly CurvePath _path;

    internal CurvePoint(CurvePath path) => _path = path;

    /// <summary>The position relative to the path's object.</summary>
    public Vector3 LocalPosition { get; set; }

    /// <summary>The position in world space.</summary>
    public Vector3 Position
    {
        get => _path.Transform.PointToWorld(LocalPosition);
        set => LocalPosition = _path.Transform.PointToLocal(value);
    }

    /// <summary>The handle towards the previous point, relative to this one.</summary>
    public Vector3 LeftHandle { get; set; }

    /// <summary>The handle towards the next point, relative to this one.</summary>
    public Vector3 RightHandle { get; set; }
}
