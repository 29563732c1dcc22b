/*
 * Arranges children one after another along Direction and aligns them individually on the other
 * axis. Each axis is measured before it is placed, and widths are finished before heights.
 * Measuring combines the children's wishes into one reported size, padding included; placing
 * compares that size with the rectangle's actual one and stretches or shrinks the children to
 * suit. WishOf supplies the same figures to both steps.
 */
using System;

namespace GameEngine;

/// <summary>The base class of groups that lay out their children in a row or column.</summary>
public abstract class UiLine : UiLayoutGroup
{
    public float Spacing { get; set => Set(ref field, value); }

    /// <summary>Whether children get the widths that they want; otherwise they keep their own.</summary>
    public bool SetsWidths { get; set => Set(ref field, value); }

    /// <summary>Whether children get the heights that they want; otherwise they keep their own.</summary>
    public bool SetsHeights { get; set => Set(ref field, value); }

    /// <summary>Whether children share the width that is left over.</summary>
    public bool FillsWidth { get; set => Set(ref field, value); }

    /// <summary>Whether children share the height that is left over.</summary>
    public bool FillsHeight { get; set => Set(ref field, value); }

    /// <summary>The axis along which the children follow each other.</summary>
    private protected abstract int Direction { get; }

    public override void MeasureWidth()
    {
        // The base call must come first, because it refills the Children list that measuring and
        // placing on both axes go through.
        base.MeasureWidth();
        MeasureAxis(0);
    }

    public override void MeasureHeight() => MeasureAxis(1);

    public override void PlaceHorizontal() => PlaceAxis(0);

    public override void PlaceVertical() => PlaceAxis(1);

    private bool SetsSize(int axis) => axis == 0 ? SetsWidths : SetsHeights;

    private bool Fills(int axis) => axis == 0 ? FillsWidth : FillsHeight;

    private UiMeasure WishOf(UiRect child, int axis)
    {
        // A child whose size is not set counts its current size as both minimum and preferred, so
        // it cannot shrink.
        var wish = SetsSize(axis) ? UiLayout.Measure(child, axis) : new UiMeasure(child.Size[axis], child.Size[axis], 0);
        return Fills(axis) ? wish with { Flexible = MathF.Max(1, wish.Flexible) } : wish;
    }

    private void MeasureAxis(int axis)
    {
        float min = 0, preferred = 0, flexible = 0;
        foreach (var child in Children)
        {
            var wish = WishOf(child, axis);
            if (axis == Direction)
            {
                min += wish.Min + Spacing;
                preferred += wish.Preferred + Spacing;
                flexible += wish.Flexible;
            }
            else
            {
                min = MathF.Max(min, wish.Min);
                preferred = MathF.Max(preferred, wish.Preferred);
                flexible = MathF.Max(flexible, wish.Flexible);
            }
        }

        // The loop adds spacing after every child, so one is taken off again: sizes 10 and 20 with
        // spacing 5 give 40 - 5 = 35.
        var last = axis == Direction && Children.Count > 0 ? Spacing : 0;
        var padding = axis == 0 ? Padding.Horizontal : Padding.Vertical;
        Report(axis, min - last + padding, preferred - last + padding, flexible);
    }

    private void PlaceAxis(int axis)
    {
        if (axis == Direction)
            PlaceAlong(axis);
        else
            PlaceAcross(axis);
    }

    private void PlaceAcross(int axis)
    {
        var room = UiRect.Size[axis] - (axis == 0 ? Padding.Horizontal : Padding.Vertical);
        foreach (var child in Children)
        {
            if (!SetsSize(axis))
            {
                Place(child, axis, AlignmentOffset(axis, child.Size[axis]));
                continue;
            }

            var wish = WishOf(child, axis);
            // The inner maximum keeps the upper limit from falling below the lower one, which
            // would make Math.Clamp throw. With a minimum of 20 and a preferred size of 60, room
            // for 100 gives 60, or 100 if flexible; room for 10 gives 20, which overflows.
            var size = Math.Clamp(room, wish.Min, wish.Flexible > 0 ? MathF.Max(room, wish.Min) : wish.Preferred);
            Place(child, axis, AlignmentOffset(axis, size), size);
        }
    }

    private void PlaceAlong(int axis)
    {
        var total = Measure(axis);
        var size = UiRect.Size[axis];
        var surplus = size - total.Preferred;
        // Flexible children use up the surplus, so they start right at the padding. Otherwise the
        // padding is subtracted from the total, because AlignmentOffset accounts for it itself.
        var position = surplus > 0 && total.Flexible > 0
            ? axis == 0 ? Padding.Left : Padding.Top
            : AlignmentOffset(axis, total.Preferred - (axis == 0 ? Padding.Horizontal : Padding.Vertical));
        var share = surplus > 0 && total.Flexible > 0 ? surplus / total.Flexible : 0;
        // Between the minimum and preferred sizes, all children shrink in proportion.
        var ease = total.Preferred > total.Min ? Math.Clamp((size - total.Min) / (total.Preferred - total.Min), 0, 1) : 1;
        foreach (var child in Children)
        {
            var wish = WishOf(child, axis);
            // A share above 0 implies an ease of 1, so children never shrink and grow at once.
            var length = float.Lerp(wish.Min, wish.Preferred, ease) + wish.Flexible * share;
            // A child that keeps its size is aligned within its slot: 40 wide in a slot of 100,
            // centred, it moves by 30.
            if (SetsSize(axis))
                Place(child, axis, position, length);
            else
                Place(child, axis, position + (length - child.Size[axis]) * AlignmentShare(axis));
            position += length + Spacing;
        }
    }
}
