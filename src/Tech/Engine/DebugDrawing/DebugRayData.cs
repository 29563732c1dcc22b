using GameEngine;

namespace Tech.Engine.DebugDrawing;

public sealed class DebugRayData : DebugDrawData
{
    public Ray EngineRay { get; init; }
}
