using GameEngine;

namespace Tech.Engine.DebugDrawing;

/// <summary>A ray for debugging.</summary>
public sealed class DebugRayData : DebugDrawData
{
    public Ray EngineRay { get; init; }
}
