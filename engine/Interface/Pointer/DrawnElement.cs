namespace GameEngine;

/// <summary>A UI element as it was drawn in the last frame, recorded for hit testing.</summary>
/// <param name="Graphic">The element.</param>
/// <param name="Clip">The index of its clip in the painter's list.</param>
/// <param name="Box">Its bounds on the canvas.</param>
/// <param name="Order">The sorting order of the nearest canvas that has one other than 0.</param>
/// <param name="IsFlat">Whether it lies in the plane of the canvas, so that nothing outside the bounds can hit it.</param>
internal readonly record struct DrawnElement(UiGraphic Graphic, int Clip, Rect Box, int Order, bool IsFlat);
