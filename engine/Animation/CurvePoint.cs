using System.Numerics;

namespace GameEngine;

/// <summary>A key point of a <see cref="CurvePath"/>.</summary>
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

    /// <summary>The incoming handle, relative to the point.</summary>
    public Vector3 LeftHandle { get; set; }

    /// <summary>The outgoing handle, relative to the point.</summary>
    public Vector3 RightHandle { get; set; }
}
