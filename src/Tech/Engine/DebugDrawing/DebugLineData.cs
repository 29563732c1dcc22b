using System.Numerics;

namespace Tech.Engine.DebugDrawing;

public sealed class DebugLineData : DebugDrawData
{
    public Vector3 From { get; init; }

    public Vector3 To { get; init; }

    public bool ShowInGameView { get; init; }
}
