namespace GameEngine;

/// <summary>Adds generated geometry to a camera's draw list, as canvases do.</summary>
internal interface IDrawSource
{
    void Collect(Camera camera, DrawList list);
}
