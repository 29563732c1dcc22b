using System.Numerics;

namespace Tech.Engine.DebugDrawing;

/// <summary>A box for debugging. Only the gallery uses it.</summary>
public sealed class DebugCubeData : DebugDrawData
{
    public Vector3 Centre { get; init; }

    public Vector3 Size { get; init; }

    public Quaternion Rotation { get; init; }
}
