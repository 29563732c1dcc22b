namespace GameEngine;

/// <summary>The result of hit-testing a UI element.</summary>
/// <param name="Graphic">The element that was hit.</param>
/// <param name="SortingOrder">The sorting order of the nearest canvas that has one other than 0.</param>
public readonly record struct UiHit(UiGraphic Graphic, int SortingOrder)
{
    public SceneObject SceneObject => Graphic.SceneObject;
}
