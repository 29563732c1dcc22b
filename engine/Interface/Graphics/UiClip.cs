using System.Numerics;

namespace GameEngine;

/// <summary>The clipping that all masks around an element apply to it.</summary>
/// <param name="Parent">The index of the surrounding clip in the painter's list, or -1.</param>
/// <param name="Min">The lower left corner of the visible part, on the canvas.</param>
/// <param name="Max">The upper right corner of the visible part, on the canvas.</param>
/// <param name="Mask">The graphic whose shape clips; null for the edge of the canvas.</param>
/// <param name="Draw">The clip in the form that the renderer uses.</param>
internal readonly record struct UiClip(int Parent, Vector2 Min, Vector2 Max, UiGraphic? Mask, DrawClip Draw)
{
    public bool IsEmpty => !(Min.X < Max.X && Min.Y < Max.Y);

    public bool Overlaps(Rect box) => box.X < Max.X && box.Right > Min.X && box.Y < Max.Y && box.Top > Min.Y;
}
