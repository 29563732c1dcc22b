using System.Numerics;

namespace Tech.Engine.DebugDrawing;

/// <summary>A sphere for debugging. Not used at present.</summary>
public sealed class DebugSphereData : DebugDrawData
{
    public Vector3 Centre { get; init; }

    public float Radius { get; init; }
}
