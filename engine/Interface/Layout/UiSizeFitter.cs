/*
 * Replaces the rectangle's length on an axis with the measured preferred size of its content, and
 * calls MarkChanged whenever a mode is set.
 */
using System.Numerics;

namespace GameEngine;

/// <summary>Resizes its rectangle to fit its content.</summary>
public sealed class UiSizeFitter : UiFitter
{
    public UiFitMode Horizontal
    {
        get;
        set
        {
            field = value;
            MarkChanged();
        }
    }

    public UiFitMode Vertical
    {
        get;
        set
        {
            field = value;
            MarkChanged();
        }
    }

    private protected override Vector2 SizeFor(int axis)
    {
        var size = UiRect.Size;
        var mode = axis == 0 ? Horizontal : Vertical;
        // In other modes the axis keeps its current length.
        if (mode == UiFitMode.Preferred)
            size[axis] = UiLayout.Measure(UiRect, axis).Preferred;
        return size;
    }
}
