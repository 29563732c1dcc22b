namespace GameEngine;

/// <summary>A UI element's placement in the last rendered frame.</summary>
/// <param name="Graphic">The element.</param>
/// <param name="Clip">The index of its clipping masks in the painter's list.</param>
/// <param name="Box">The box around it in the plane of the canvas.</param>
/// <param name="Order">The sorting order, which is another one on a canvas inside the canvas.</param>
/// <param name="IsFlat">Whether it lies in the plane of the canvas, so that the box tells where it can't be hit.</param>
internal readonly record struct UiPlaced(UiGraphic Graphic, int Clip, Rect Box, int Order, bool IsFlat);
