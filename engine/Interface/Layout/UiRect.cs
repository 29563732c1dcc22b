using System;
using System.Numerics;

namespace GameEngine;

/// <summary>The rectangle of a UI element, anchored within its parent's rectangle.</summary>
/// <remarks>
/// The anchored position and the transform's position are two views of the same value. A parent without a rectangle counts as a point.
/// An object has at most one rectangle: adding another returns the existing one.
/// </remarks>
public sealed class UiRect : ScriptComponent
{
    private static readonly Vector2 Middle = new(0.5f);

    private Vector2 _size;
    private Vector2 _anchoredPosition;

    // The point in the parent's space that the anchored position is relative to, and the last local position that was read or set.
    private Vector2 _anchorPoint;
    private Vector2 _lastLocalPosition;

    /// <summary>The anchor of the lower left corner within the parent, from 0 to 1.</summary>
    public Vector2 AnchorMin { get; set => Change(ref field, value); } = Middle;

    /// <summary>The anchor of the upper right corner within the parent, from 0 to 1.</summary>
    public Vector2 AnchorMax { get; set => Change(ref field, value); } = Middle;

    /// <summary>The point of the rectangle, from 0 to 1, that is at the object's position.</summary>
    public Vector2 Pivot { get; set => Change(ref field, value); } = Middle;

    /// <summary>The offset of the pivot from the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get
        {
            // Code may have moved the transform.
            var position = LocalPosition2D;
            if (position != _lastLocalPosition)
            {
                _anchoredPosition = position - _anchorPoint;
                _lastLocalPosition = position;
            }

            return _anchoredPosition;
        }
        set
        {
            if (IsDestroyed || AnchoredPosition == value)
                return;
            if (!IsFinite(value))
            {
                LayoutWarnings.ReportInvalidRect(this);
                return;
            }

            _anchoredPosition = value;
            ApplyAnchoredPosition();
        }
    }

    /// <summary>The size of the rectangle minus the distance between its anchors.</summary>
    public Vector2 SizeDelta { get; set => Change(ref field, value); } = new(100);

    /// <summary>The offset of the lower left corner from the lower left anchor.</summary>
    [NotCopied]
    public Vector2 OffsetMin
    {
        get => AnchoredPosition - SizeDelta * Pivot;
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - Pivot);
        }
    }

    /// <summary>The offset of the upper right corner from the upper right anchor.</summary>
    [NotCopied]
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + SizeDelta * (Vector2.One - Pivot);
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * Pivot;
        }
    }

    /// <summary>The rectangle in local space, where the pivot is the origin.</summary>
    public Rect Rect => new(-_size * Pivot, _size);

    /// <summary>The actual size. Setting it leaves the pivot where it is.</summary>
    [NotCopied]
    public Vector2 Size
    {
        get => _size;
        set => SizeDelta += value - _size;
    }

    /// <summary>The position of the lower left corner relative to the parent's, independent of the anchors and the pivot.</summary>
    [NotCopied]
    public Vector2 CornerPosition
    {
        get => LocalPosition2D - _size * Pivot - ParentRect.Position;
        set => AnchoredPosition += value - CornerPosition;
    }

    /// <summary>The size multiplied by the scales of this object and its parents up to the canvas.</summary>
    [NotCopied]
    public Vector2 SizeOnCanvas
    {
        get => _size * ScaleOnCanvas;
        set
        {
            var scale = ScaleOnCanvas;
            Size = new Vector2(scale.X == 0 ? _size.X : value.X / scale.X, scale.Y == 0 ? _size.Y : value.Y / scale.Y);
        }
    }

    /// <summary>The corners in world space: lower left, upper left, upper right, lower right.</summary>
    public Vector3[] WorldCorners
    {
        get
        {
            var area = Rect;
            return
            [
                Transform.PointToWorld(new Vector3(area.X, area.Y, 0)),
                Transform.PointToWorld(new Vector3(area.X, area.Top, 0)),
                Transform.PointToWorld(new Vector3(area.Right, area.Top, 0)),
                Transform.PointToWorld(new Vector3(area.Right, area.Y, 0)),
            ];
        }
    }

    /// <summary>The nearest canvas on this object or above it, or null.</summary>
    public UiCanvas? Canvas
    {
        get
        {
            for (var transform = Transform; transform != null; transform = transform.Parent)
            {
                if (transform.UiRect?.OwnCanvas is { } canvas)
                    return canvas;
            }

            return null;
        }
    }

    // The components on this object, cached here to avoid searching for them in every frame.

    /// <summary>The canvas on this object, or null.</summary>
    internal UiCanvas? OwnCanvas { get; set; }

    internal UiGraphic? Graphic { get; set; }

    internal UiMask? Mask { get; set; }

    internal UiGroup? Group { get; set; }

    internal UiLayoutGroup? LayoutGroup { get; set; }

    internal UiFitter? Fitter { get; set; }

    /// <summary>Whether this rectangle is marked to be laid out.</summary>
    internal bool IsMarked { get; set; }

    internal Rect ParentRect => Transform.Parent?.UiRect?.Rect ?? default;

    private Vector2 LocalPosition2D => new(Transform.LocalPosition.X, Transform.LocalPosition.Y);

    private Vector2 ScaleOnCanvas
    {
        get
        {
            var scale = Vector2.One;
            for (var transform = Transform; transform != null && transform.UiRect?.OwnCanvas == null; transform = transform.Parent)
                scale *= new Vector2(transform.LocalScale.X, transform.LocalScale.Y);
            return scale;
        }
    }

    /// <summary>Converts a screen point to the element's local space; null if the camera's ray misses its plane.</summary>
    /// <param name="camera">The camera; null for an overlay, where world units are screen pixels.</param>
    public Vector2? ScreenToLocal(Vector2 point, Camera? camera)
    {
        var ray = camera?.RayThrough(point) ?? OverlayRay(point);
        return LocalPointOn(ray);
    }

    /// <summary>Returns the ray through a screen point for an overlay. It starts far in front of all elements, which are close to z = 0.</summary>
    internal static Ray OverlayRay(Vector2 point) => new(new Vector3(point, -1000), Vector3.UnitZ);

    /// <summary>Returns the point at which a ray crosses the rectangle's plane, in local space; null if it does not.</summary>
    internal Vector2? LocalPointOn(in Ray ray)
    {
        if (!Matrix4x4.Invert(Transform.ToWorld, out var toLocal))
            return null;
        var localRay = ray.Transformed(toLocal);
        if (MathF.Abs(localRay.Direction.Z) < 1e-9f)
            return null;
        var distance = -localRay.Origin.Z / localRay.Direction.Z;
        return distance < 0 ? null : localRay.PointAt(distance).AsVector2();
    }

    /// <summary>Updates the size and position from the parent's rectangle, and then those of the children.</summary>
    internal void Fit()
    {
        if (IsDestroyed)
            return;
        // Read the current position before the anchor point changes.
        _ = AnchoredPosition;
        var parent = ParentRect;
        var span = parent.Size * (AnchorMax - AnchorMin);
        _anchorPoint = parent.Position + parent.Size * AnchorMin + span * Pivot;
        ApplyAnchoredPosition();
        var size = span + SizeDelta;
        if (_size == size)
            return;
        _size = size;
        OnSizeChanged();
    }

    internal override void AttachTo(SceneObject owner)
    {
        base.AttachTo(owner);
        _lastLocalPosition = LocalPosition2D;
        _anchoredPosition = _lastLocalPosition;
        Transform.UiRect = this;
        Fit();
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        RequestParentLayout();
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        RequestParentLayout();
    }

    internal override void OnDestroyed()
    {
        base.OnDestroyed();
        if (Transform.UiRect == this)
            Transform.UiRect = null;
    }

    internal void OnChildrenChanged() => LayoutGroup?.MarkChanged();

    internal void RequestParentLayout() => Transform.Parent?.UiRect?.LayoutGroup?.MarkChanged();

    /// <summary>Marks the rectangle and its parent group to be laid out. Call it after the element's desired size has changed.</summary>
    internal void RequestLayout()
    {
        if (Fitter != null && IsLive)
            UiLayout.Mark(this);
        RequestParentLayout();
    }

    private static bool IsFinite(Vector2 value) => float.IsFinite(value.X) && float.IsFinite(value.Y);

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value || IsDestroyed)
            return;
        if (!IsFinite(value))
        {
            LayoutWarnings.ReportInvalidRect(this);
            return;
        }

        var oldPivot = Pivot;
        field = value;
        Fit();
        if (Pivot != oldPivot)
            OnShapeChanged();
    }

    private void ApplyAnchoredPosition()
    {
        var position = _anchorPoint + _anchoredPosition;
        _lastLocalPosition = position;
        if (position != LocalPosition2D)
            Transform.LocalPosition = new Vector3(position, Transform.LocalPosition.Z);
    }

    private void OnSizeChanged()
    {
        OnShapeChanged();
        LayoutGroup?.MarkChanged();
        UiLayout.HandleResize(this);
    }

    private void OnShapeChanged()
    {
        Graphic?.Redraw();
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            if (Transform.Child(i).UiRect is not { } child)
                continue;
            child.Fit();
            (child.Fitter as UiAspectFitter)?.OnParentResized();
        }
    }
}
