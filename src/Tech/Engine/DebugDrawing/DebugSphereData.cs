using System.Numerics;

namespace Tech.Engine.DebugDrawing;

/// <summary>A sphere for debugging. Only the gallery uses it.</summary>
public sealed class DebugSphereData : DebugDrawData
{
    public Vector3 Centre { get; init; }

    public float Radius { get; init; }
}
