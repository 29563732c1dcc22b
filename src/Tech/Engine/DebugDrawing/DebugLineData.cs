using System.Numerics;

namespace Tech.Engine.DebugDrawing;

/// <summary>A line for debugging, the only shape that can be shown in the game view. Only the gallery uses it.</summary>
public sealed class DebugLineData : DebugDrawData
{
    public Vector3 From { get; init; }

    public Vector3 To { get; init; }

    public bool ShowInGameView { get; init; }
}
