using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Base of components that size and place the children of their rectangle.</summary>
/// <remarks>
/// Widths are measured from the innermost group outwards, then placed from the outermost inwards; after that heights
/// likewise, since texts wrap. It works in any units, with or without a canvas.
/// </remarks>
public abstract class UiLayoutGroup : UiPart, IUiMeasured
{
    private readonly List<UiRect> _children = [];
    private UiMeasure _width;
    private UiMeasure _height;

    public UiPadding Padding { get; set => Set(ref field, value); }

    /// <summary>The alignment of the children within any spare room.</summary>
    public UiAlignment Alignment { get; set => Set(ref field, value); }

    /// <summary>The children that take part, as <see cref="MeasureWidth"/> has found them: their own active flag is on.</summary>
    protected IReadOnlyList<UiRect> Children => _children;

    /// <summary>Marks the group to be laid out again before the next frame is rendered.</summary>
    public void MarkChanged()
    {
        if (IsLive)
            UiLayout.Mark(UiRect);
    }

    /// <summary>Finds the children; override it to report the width that the group wants.</summary>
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

    /// <summary>Reports the group's desired size, including its padding, to the parent layout.</summary>
    protected void Report(int axis, float min, float preferred, float flexible)
    {
        var measure = new UiMeasure(min, preferred, flexible);
        if (axis == 0)
            _width = measure;
        else
            _height = measure;
    }

    /// <summary>Returns the offset from the left or top at which children of a total size begin.</summary>
    protected float AlignmentOffset(int axis, float needed)
    {
        var (before, both) = axis == 0 ? (Padding.Left, Padding.Horizontal) : (Padding.Top, Padding.Vertical);
        var room = UiRect.Rect.Size[axis] - both - needed;
        return before + room * AlignmentShare(axis);
    }

    /// <summary>0 for left or top, 0.5 for the middle, 1 for right or bottom.</summary>
    protected float AlignmentShare(int axis) => (axis == 0 ? (int)Alignment % 3 : (int)Alignment / 3) * 0.5f;

    /// <summary>Puts a child at a distance from the left or from the top; its size stays.</summary>
    protected void Place(UiRect child, int axis, float position) => Place(child, axis, position, child.Size[axis]);

    /// <summary>Puts a child at a distance from the left or from the top, with a size.</summary>
    protected void Place(UiRect child, int axis, float position, float size)
    {
        if (!float.IsFinite(position) || !float.IsFinite(size))
        {
            UiFaults.ReportUnsound(child);
            return;
        }

        using (UiLayout.Quietly())
        {
            child.AnchorMin = With(child.AnchorMin, axis, axis);
            child.AnchorMax = With(child.AnchorMax, axis, axis);
            child.SizeDelta = With(child.SizeDelta, axis, size);
            var pivot = child.Pivot[axis];
            var place = axis == 0 ? position + size * pivot : -position - size * (1 - pivot);
            child.AnchoredPosition = With(child.AnchoredPosition, axis, place);
        }
    }

    /// <summary>Changes a setting, and has the group run again if it differs.</summary>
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
        UiRect.Group = this;
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        MarkChanged();
        UiRect.TellParentGroup();
    }

    internal override void OnDestroyed()
    {
        base.OnDestroyed();
        if (UiRect.Group == this)
            UiRect.Group = null;
    }

    private static Vector2 With(Vector2 vector, int axis, float value)
    {
        vector[axis] = value;
        return vector;
    }
}
