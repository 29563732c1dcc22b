using System;
using GameEngine;

namespace Tech.Engine.DebugDrawing;

/// <summary>A debug shape that is shown for one frame, for some seconds, or until all shapes are cleared. Only the gallery uses it.</summary>
public abstract class DebugDrawData
{
    /// <summary>The lifetime of a shape that never expires.</summary>
    public const float NoLimit = -1;

    private readonly DateTime _creationTime = Clock.Now;

    public Color Colour { get; init; }

    public bool IsWireframe { get; init; }

    public bool SingleFrameOnly { get; init; }

    public float LifeTimeSeconds { get; init; } = NoLimit;

    /// <summary>Whether a frame has passed in which the shape could be seen.</summary>
    public bool ChanceToShow { get; set; }

    public bool HasExpired() => LifeTimeSeconds != NoLimit && Clock.Now >= _creationTime.AddSeconds(LifeTimeSeconds);
}
