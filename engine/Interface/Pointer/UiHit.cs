using System.Numerics;

namespace GameEngine;

/// <summary>An element under a point of the screen.</summary>
/// <param name="Graphic">The element that was hit.</param>
/// <param name="WorldPoint">Where in the world.</param>
/// <param name="SortingOrder">That of its canvas.</param>
public readonly record struct UiHit(UiGraphic Graphic, Vector3 WorldPoint, int SortingOrder)
{
    public SceneObject SceneObject => Graphic.SceneObject;
}
