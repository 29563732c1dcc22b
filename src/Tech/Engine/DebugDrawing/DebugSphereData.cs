using System.Numerics;

namespace Tech.Engine.DebugDrawing;

public sealed class DebugSphereData : DebugDrawData
{
    public Vector3 Centre { get; init; }

    public float Radius { get; init; }
}
