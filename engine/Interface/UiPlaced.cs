using System.Numerics;

namespace GameEngine;

/// <summary>An element where the last picture showed it.</summary>
/// <param name="Graphic">The element.</param>
/// <param name="Clip">The masks around it, by place in the painter's list.</param>
/// <param name="Min">Lower left of the box around it, in the plane of the canvas.</param>
/// <param name="Max">Upper right of that box.</param>
/// <param name="IsFlat">Whether it lies in the plane of the canvas, so that the box tells where it can't be hit.</param>
internal readonly record struct UiPlaced(UiGraphic Graphic, int Clip, Vector2 Min, Vector2 Max, bool IsFlat);
