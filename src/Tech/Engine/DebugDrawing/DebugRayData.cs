using GameEngine;

namespace Tech.Engine.DebugDrawing;

/// <summary>A ray for debugging. Not used at present.</summary>
public sealed class DebugRayData : DebugDrawData
{
    public Ray EngineRay { get; init; }
}
