using System.Numerics;

namespace GameEngine;

/// <summary>What the pointer did to an interface element.</summary>
public sealed class PointerEvent : UiEvent
{
    /// <summary>0 left, 1 right, 2 middle.</summary>
    public int Button { get; init; }

    /// <summary>In pixels from the lower left.</summary>
    public Vector2 Position { get; init; }

    /// <summary>How far the pointer has moved since the last frame.</summary>
    public Vector2 Moved { get; init; }

    /// <summary>The object on which the button went down, or null.</summary>
    public SceneObject? Pressed { get; init; }

    /// <summary>The camera that renders the element; null for an overlay.</summary>
    public Camera? Camera { get; init; }

    /// <summary>The wheel movement in notches; up is positive.</summary>
    public Vector2 Wheel { get; init; }
}
