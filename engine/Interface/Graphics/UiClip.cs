using System.Numerics;

namespace GameEngine;

/// <summary>What the masks around an element leave to be seen.</summary>
/// <param name="Parent">The place of the clip around this one in the painter's list, or -1.</param>
/// <param name="Min">Lower left of the visible part on the canvas.</param>
/// <param name="Max">Upper right of the visible part on the canvas.</param>
/// <param name="Mask">The graphic whose shape cuts; null: the edge of the canvas.</param>
/// <param name="Draw">The clip in the form that the renderer uses.</param>
internal readonly record struct UiClip(int Parent, Vector2 Min, Vector2 Max, UiGraphic? Mask, DrawClip Draw)
{
    public bool IsEmpty => !(Min.X < Max.X && Min.Y < Max.Y);

    public bool Overlaps(Rect box) => box.X < Max.X && box.Right > Min.X && box.Y < Max.Y && box.Top > Min.Y;
}
