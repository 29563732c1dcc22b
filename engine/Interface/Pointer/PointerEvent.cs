using System.Numerics;

namespace GameEngine;

/// <summary>The data of a pointer event on a UI element.</summary>
public sealed class PointerEvent : UiEvent
{
    /// <summary>The mouse button: 0 for left, 1 for right, 2 for middle.</summary>
    public int Button { get; init; }

    /// <summary>The pointer's position in pixels from the lower left corner of the window.</summary>
    public Vector2 Position { get; init; }

    /// <summary>The object that handles the press, even if this event ends it; null if there is none, and in wheel events.</summary>
    public SceneObject? Pressed { get; init; }

    /// <summary>The camera that renders the pressed element; null for an overlay, and in events that do not belong to a press.</summary>
    public Camera? Camera { get; init; }

    /// <summary>The mouse wheel's movement in notches; up is positive.</summary>
    public Vector2 Wheel { get; init; }
}
