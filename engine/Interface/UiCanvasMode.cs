namespace GameEngine;

/// <summary>The ways to position a canvas.</summary>
public enum UiCanvasMode
{
    /// <summary>The canvas is in front of its camera and fills the camera's view.</summary>
    Camera,

    /// <summary>The canvas is drawn over everything else and fills the window.</summary>
    Overlay,

    /// <summary>The canvas is part of the world, at its object's position.</summary>
    World,
}
