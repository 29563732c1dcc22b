namespace GameEngine;

/// <summary>Something that adds its own triangles to a camera's picture, as canvases and texts do.</summary>
internal interface IDrawSource
{
    void Collect(Camera camera, DrawList list);
}
