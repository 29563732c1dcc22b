namespace GameEngine;

/// <summary>How a canvas is positioned.</summary>
public enum UiCanvasMode
{
    /// <summary>In front of its camera, filling the camera's view.</summary>
    Camera,

    /// <summary>Over everything, filling the window.</summary>
    Overlay,

    /// <summary>In the world, wherever its object is.</summary>
    World,
}
