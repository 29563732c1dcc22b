using System.Collections.Generic;
using System.Numerics;
using GameEngine;

/// <summary>A node in a tree of nested containers whose elements flow into rows or columns. The root lays out the whole tree. Not used at present.</summary>
/// <remarks>Rows or columns from <c>_maxNumRows</c> on are hidden, so 0 hides everything.</remarks>
public sealed class LayoutGroupElement : UiPart
{
    /// <summary>The direction in which a container places its elements.</summary>
    public enum LayoutType
    {
        /// <summary>Elements flow from left to right, then into the next row.</summary>
        Horizontal = 0,

        /// <summary>Elements flow from top to bottom, then into the next column.</summary>
        Vertical = 1,
    }

    private static readonly Vector2 UpperLeft = new(0, 1);

    private readonly List<LayoutGroupElement> _elements = [];

    // These fields are set by templates. The padding is left, top, right, bottom.
    private int _order = 0;
    private bool _setToParentWidth = false;
    private LayoutType _layoutType = LayoutType.Horizontal;
    private Vector4 _padding = Vector4.Zero;
    private Vector2 _spacing = Vector2.Zero;
    private UiRect? _ContainerToResize = null;
    private int _maxNumRows = 0;
    private SceneObject? _root = null;
    private bool _isContainer = false;
    private bool _isSubContainer = true;

    private LayoutGroupElement? _parentContainer;

    /// <summary>The position that the parent's layout gives to the element.</summary>
    public Vector2 RelativePosition { get; private set; }

    public bool IsElementActive { get; private set; } = true;

    /// <summary>The sort key among siblings, lowest first.</summary>
    public int Order => _order;

    public Vector4 Padding => _padding;

    public Vector2 Spacing => _spacing;

    public bool hasChildren => _elements.Count > 0;

    public bool isRootConttainer => !_isSubContainer && hasChildren;

    /// <summary>Looks up the element's parent container again.</summary>
    public void SetDirty()
    {
        _parentContainer = Transform.Parent?.SceneObject.Get<LayoutGroupElement>();
        _parentContainer?.AddChildElement(this);
    }

    public void AddChildElement(LayoutGroupElement child)
    {
        if (_elements.Contains(child))
            return;
        var index = _elements.FindIndex(other => other.Order > child.Order);
        _elements.Insert(index < 0 ? _elements.Count : index, child);
    }

    public void RemoveChildElement(LayoutGroupElement child) => _elements.Remove(child);

    public void DestroySelf()
    {
        _parentContainer?.RemoveChildElement(this);
        SceneObject.Destroy();
    }

    public LayoutGroupElement? FindFirstElement() => hasChildren ? _elements[0] : null;

    public LayoutGroupElement? FindLastElement() => hasChildren ? _elements[^1] : null;

    public void SetElementActive(bool active)
    {
        if (_root.Exists())
            _root.Active = active;
        if (_isSubContainer)
            _elements.ForEach(child => child.SetElementActive(active));
        IsElementActive = active;
    }

    protected override void Begin() => SetDirty();

    protected override void Removed() => _parentContainer?.RemoveChildElement(this);

    protected override void EachFrame()
    {
        UiRect.Pivot = UpperLeft;
        UiRect.AnchorMin = UpperLeft;
        UiRect.AnchorMax = UpperLeft;
        if (_parentContainer == null)
            _isSubContainer = false;
        if (_isSubContainer || !hasChildren)
            return;
        RelativePosition = Vector2.Zero;
        UpdateDisplay(UiRect.Size.X);
        SetPosition();
    }

    private void UpdateDisplay(float parentWidth)
    {
        var size = UiRect.Size;
        if (_setToParentWidth)
            size.X = parentWidth;
        var total = PlaceChildren(size);
        if (hasChildren)
            size = _layoutType == LayoutType.Horizontal ? size with { Y = total.Y } : size with { X = total.X };
        else if (_isSubContainer && _isContainer)
            size = _layoutType == LayoutType.Horizontal ? size with { X = 0 } : size with { Y = 0 };
        if (_isSubContainer || hasChildren)
            UiRect.SizeDelta = size;
        // The height of one more child is room to scroll past the last one.
        if (_ContainerToResize.Exists())
            _ContainerToResize.SizeDelta = new Vector2(_ContainerToResize.Size.X, total.Y + (FindLastElement()?.UiRect.Size.Y ?? 0));
    }

    /// <summary>Positions the children, innermost first, and returns their total size.</summary>
    private Vector2 PlaceChildren(Vector2 size)
    {
        var isRow = _layoutType == LayoutType.Horizontal;
        var corner = new Vector2(_padding.X, -_padding.Y);
        var cursor = corner;
        var filled = Vector2.Zero;
        var largest = Vector2.Zero;
        var breaks = 0;
        foreach (var child in _elements)
        {
            child.UpdateDisplay(size.X - _padding.X - _padding.Z);
            var needed = child.UiRect.Size;
            // The padding before the first child is ignored when checking whether it fits.
            var used = child == _elements[0] ? Vector2.Zero : cursor;
            var isFull = isRow ? used.X + needed.X > size.X - _padding.Z : needed.Y - used.Y > size.Y - _padding.W;
            if (isFull)
            {
                breaks++;
                filled += largest;
                largest = Vector2.Zero;
                cursor = corner + (isRow ? new Vector2(0, -filled.Y - _spacing.Y * breaks) : new Vector2(filled.X + _spacing.X * breaks, 0));
            }

            child.RelativePosition = cursor;
            largest = Vector2.Max(largest, needed);
            cursor += isRow ? new Vector2(needed.X + _spacing.X, 0) : new Vector2(0, -needed.Y - _spacing.Y);
            var isShown = breaks < _maxNumRows && child.RelativePosition.X >= 0;
            if (isShown != child.IsElementActive)
                child.SetElementActive(isShown);
        }

        var total = filled + largest + new Vector2(_padding.X + _padding.Z, _padding.Y + _padding.W);
        return total + (isRow ? new Vector2(0, _spacing.Y * breaks) : new Vector2(_spacing.X * breaks, 0));
    }

    private void SetPosition()
    {
        UiRect.AnchoredPosition = RelativePosition;
        _elements.ForEach(static child => child.SetPosition());
    }
}
