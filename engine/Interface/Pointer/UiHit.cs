using System.Numerics;

namespace GameEngine;

/// <summary>An element under a point of the screen.</summary>
/// <param name="Graphic">The element that was hit.</param>
/// <param name="WorldPoint">The hit point in world space.</param>
/// <param name="SortingOrder">The sorting order of the element's canvas.</param>
public readonly record struct UiHit(UiGraphic Graphic, Vector3 WorldPoint, int SortingOrder)
{
    public SceneObject SceneObject => Graphic.SceneObject;
}
