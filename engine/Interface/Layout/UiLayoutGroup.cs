using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>The base class of components that lay out the children of their rectangle.</summary>
/// <remarks>
/// First, all widths are measured from the innermost group outwards, and assigned from the outermost inwards. The heights follow in
/// the same way, because they depend on how texts wrap. Groups work in any unit, with or without a canvas.
/// </remarks>
public abstract class UiLayoutGroup : UiPart, IUiMeasured
{
    private readonly List<UiRect> _children = [];
    private UiMeasure _width;
    private UiMeasure _height;

    public UiPadding Padding { get; set => Set(ref field, value); }

    /// <summary>The alignment of the children within the available space.</summary>
    public UiAlignment Alignment { get; set => Set(ref field, value); }

    /// <summary>The active children that are not ignored, as found by <see cref="MeasureWidth"/>.</summary>
    protected IReadOnlyList<UiRect> Children => _children;

    /// <summary>Marks the group to be laid out again before the next frame is rendered.</summary>
    public void MarkChanged()
    {
        if (IsLive)
            UiLayout.Mark(UiRect);
    }

    /// <summary>Finds the children. Override it to also report the group's desired width.</summary>
    public virtual void MeasureWidth()
    {
        _children.Clear();
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            var child = Transform.Child(i);
            if (child.UiRect is { } rect && child.SceneObject.Active && child.SceneObject.Get<UiLayoutElement>() is not { Ignored: true })
                _children.Add(rect);
        }
    }

    public abstract void MeasureHeight();

    public abstract void PlaceHorizontal();

    public abstract void PlaceVertical();

    public UiMeasure Measure(int axis) => axis == 0 ? _width : _height;

    /// <summary>Sets the group's desired size, including its padding, for the parent's layout and the group's own <see cref="UiSizeFitter"/>.</summary>
    protected void Report(int axis, float min, float preferred, float flexible)
    {
        var measure = new UiMeasure(min, preferred, flexible);
        if (axis == 0)
            _width = measure;
        else
            _height = measure;
    }

    /// <summary>Returns the offset from the left or top at which children of a total size begin.</summary>
    protected float AlignmentOffset(int axis, float totalSize)
    {
        var (paddingBefore, paddingTotal) = axis == 0 ? (Padding.Left, Padding.Horizontal) : (Padding.Top, Padding.Vertical);
        var freeSpace = UiRect.Rect.Size[axis] - paddingTotal - totalSize;
        return paddingBefore + freeSpace * AlignmentShare(axis);
    }

    /// <summary>Returns the fraction of the free space before the children: 0 for left or top, 0.5 for the centre, 1 for right or bottom.</summary>
    protected float AlignmentShare(int axis) => axis == 0 ? UiAlignmentShare.Left(Alignment) : UiAlignmentShare.Above(Alignment);

    /// <summary>Sets a child's distance from the left or top, keeping its size.</summary>
    protected void Place(UiRect child, int axis, float position) => Place(child, axis, position, child.Size[axis]);

    /// <summary>Sets a child's size, and its distance from the left or top.</summary>
    protected void Place(UiRect child, int axis, float position, float size)
    {
        if (!float.IsFinite(position) || !float.IsFinite(size))
        {
            LayoutWarnings.ReportInvalidRect(child);
            return;
        }

        using (UiLayout.SuppressMarking())
        {
            // The anchor is 0 (left) on the horizontal axis and 1 (top) on the vertical one, like the number of the axis.
            child.AnchorMin = With(child.AnchorMin, axis, axis);
            child.AnchorMax = With(child.AnchorMax, axis, axis);
            child.SizeDelta = With(child.SizeDelta, axis, size);
            var pivot = child.Pivot[axis];
            var anchoredPosition = axis == 0 ? position + size * pivot : -position - size * (1 - pivot);
            child.AnchoredPosition = With(child.AnchoredPosition, axis, anchoredPosition);
        }
    }

    /// <summary>Changes a setting, and marks the group to be laid out again if the value is new.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        MarkChanged();
    }

    internal override void AttachTo(SceneObject owner)
    {
        base.AttachTo(owner);
        UiRect.LayoutGroup = this;
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        MarkChanged();
        UiRect.RequestParentLayout();
    }

    internal override void OnDestroyed()
    {
        base.OnDestroyed();
        if (UiRect.LayoutGroup == this)
            UiRect.LayoutGroup = null;
    }

    private static Vector2 With(Vector2 vector, int axis, float value)
    {
        vector[axis] = value;
        return vector;
    }
}
