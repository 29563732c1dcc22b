using System.Numerics;

namespace GameEngine;

/// <summary>An element under a point of the screen.</summary>
/// <param name="Graphic">The element that was hit.</param>
/// <param name="WorldPoint">Where in the world.</param>
public readonly record struct UiHit(UiGraphic Graphic, Vector3 WorldPoint)
{
    public SceneObject SceneObject => Graphic.SceneObject;
}
