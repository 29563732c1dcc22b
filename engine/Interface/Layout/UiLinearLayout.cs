using System;

namespace GameEngine;

/// <summary>The base class of groups that lay out their children in a row or a column.</summary>
public abstract class UiLinearLayout : UiLayoutGroup
{
    public float Spacing { get; set => Set(ref field, value); }

    /// <summary>Whether the children get their desired widths. Otherwise they keep their current ones.</summary>
    public bool SetsWidths { get; set => Set(ref field, value); }

    /// <summary>Whether the children get their desired heights. Otherwise they keep their current ones.</summary>
    public bool SetsHeights { get; set => Set(ref field, value); }

    /// <summary>Whether the children take up the remaining width. In a row they share it; in a column each gets all of it.</summary>
    /// <remarks>Without <see cref="SetsWidths"/> the children keep their widths, and only stand farther apart in a row.</remarks>
    public bool FillsWidth { get; set => Set(ref field, value); }

    /// <summary>Whether the children take up the remaining height. In a column they share it; in a row each gets all of it.</summary>
    /// <remarks>Without <see cref="SetsHeights"/> the children keep their heights, and only stand farther apart in a column.</remarks>
    public bool FillsHeight { get; set => Set(ref field, value); }

    /// <summary>The axis along which the children are arranged: 0 for a row, 1 for a column.</summary>
    private protected abstract int Direction { get; }

    public override void MeasureWidth()
    {
        base.MeasureWidth();
        MeasureAxis(0);
    }

    public override void MeasureHeight() => MeasureAxis(1);

    public override void PlaceHorizontal() => PlaceAxis(0);

    public override void PlaceVertical() => PlaceAxis(1);

    private bool SetsSize(int axis) => axis == 0 ? SetsWidths : SetsHeights;

    private bool Fills(int axis) => axis == 0 ? FillsWidth : FillsHeight;

    private UiMeasure DesiredSizeOf(UiRect child, int axis)
    {
        var desired = SetsSize(axis) ? UiLayout.Measure(child, axis) : new UiMeasure(child.Size[axis], child.Size[axis], 0);
        return Fills(axis) ? desired with { Flexible = MathF.Max(1, desired.Flexible) } : desired;
    }

    private void MeasureAxis(int axis)
    {
        var min = 0f;
        var preferred = 0f;
        var flexible = 0f;
        foreach (var child in Children)
        {
            var desired = DesiredSizeOf(child, axis);
            if (axis == Direction)
            {
                min += desired.Min + Spacing;
                preferred += desired.Preferred + Spacing;
                flexible += desired.Flexible;
            }
            else
            {
                min = MathF.Max(min, desired.Min);
                preferred = MathF.Max(preferred, desired.Preferred);
                flexible = MathF.Max(flexible, desired.Flexible);
            }
        }

        // There is no spacing after the last child.
        var excess = axis == Direction && Children.Count > 0 ? Spacing : 0;
        var padding = PaddingOn(axis);
        Report(axis, min - excess + padding, preferred - excess + padding, flexible);
    }

    private int PaddingOn(int axis) => axis == 0 ? Padding.Horizontal : Padding.Vertical;

    private void PlaceAxis(int axis)
    {
        if (axis == Direction)
            PlaceAlong(axis);
        else
            PlaceAcross(axis);
    }

    private void PlaceAcross(int axis)
    {
        var available = UiRect.Size[axis] - PaddingOn(axis);
        foreach (var child in Children)
        {
            if (!SetsSize(axis))
            {
                Place(child, axis, AlignmentOffset(axis, child.Size[axis]));
                continue;
            }

            var desired = DesiredSizeOf(child, axis);
            var max = desired.Flexible > 0 ? MathF.Max(available, desired.Min) : desired.Preferred;
            var size = Math.Clamp(available, desired.Min, max);
            Place(child, axis, AlignmentOffset(axis, size), size);
        }
    }

    private void PlaceAlong(int axis)
    {
        var total = Measure(axis);
        var size = UiRect.Size[axis];
        var surplus = size - total.Preferred;
        var position = AlignmentOffset(axis, Math.Clamp(size, total.Min, total.Preferred) - PaddingOn(axis));
        var surplusPerFlexible = 0f;
        if (surplus > 0 && total.Flexible > 0)
        {
            // The children fill all available space, so there is nothing to align.
            position = axis == 0 ? Padding.Left : Padding.Top;
            surplusPerFlexible = surplus / total.Flexible;
        }

        // Between the minimum and preferred sizes, all children shrink in proportion.
        var fullness = total.Preferred > total.Min ? Math.Clamp((size - total.Min) / (total.Preferred - total.Min), 0, 1) : 1;
        foreach (var child in Children)
        {
            var desired = DesiredSizeOf(child, axis);
            var length = float.Lerp(desired.Min, desired.Preferred, fullness) + desired.Flexible * surplusPerFlexible;
            if (SetsSize(axis))
                Place(child, axis, position, length);
            else
                Place(child, axis, position + (length - child.Size[axis]) * AlignmentShare(axis));
            position += length + Spacing;
        }
    }
}
