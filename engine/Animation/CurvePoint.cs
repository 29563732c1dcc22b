using System.Numerics;

namespace GameEngine;

/// <summary>A key point of a <see cref="CurvePath"/>.</summary>
public sealed class CurvePoint
{
    private readonly CurvePath _path;

    internal CurvePoint(CurvePath path) => _path = path;

    /// <summary>Below the path's object.</summary>
    public Vector3 LocalPosition { get; set; }

    /// <summary>In the world.</summary>
    public Vector3 Position
    {
        get => _path.Transform.PointToWorld(LocalPosition);
        set => LocalPosition = _path.Transform.PointToLocal(value);
    }

    /// <summary>Seen from the point: where the line comes from.</summary>
    public Vector3 LeftHandle { get; set; }

    /// <summary>Seen from the point: where the line goes.</summary>
    public Vector3 RightHandle { get; set; }
}
