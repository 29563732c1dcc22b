using System;
using System.Numerics;

namespace GameEngine;

/// <summary>The rectangle of a UI element, anchored within its parent's rectangle.</summary>
/// <remarks>
/// Anchored position and the transform's position are views of one value. A parent without a rectangle is a point.
/// An object has one rectangle at most: adding a second gives back the first.
/// </remarks>
public sealed class UiRect : ScriptComponent
{
    private static readonly Vector2 Middle = new(0.5f);

    private Vector2 _size;
    private Vector2 _anchored;

    // The point in the parent's space that the anchored position is relative to, and the last position computed from it.
    private Vector2 _reference;
    private Vector2 _placed;

    /// <summary>The anchor of the lower left corner within the parent, from 0 to 1.</summary>
    public Vector2 AnchorMin { get; set => Change(ref field, value); } = Middle;

    /// <summary>The anchor of the upper right corner within the parent, from 0 to 1.</summary>
    public Vector2 AnchorMax { get; set => Change(ref field, value); } = Middle;

    /// <summary>The point of the rectangle, from 0 to 1, that stands at the object's position.</summary>
    public Vector2 Pivot { get; set => Change(ref field, value); } = Middle;

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get
        {
            var place = LocalPlace;
            if (place != _placed)
            {
                _anchored = place - _reference;
                _placed = place;
            }

            return _anchored;
        }
        set
        {
            if (!IsSound(value) || AnchoredPosition == value || IsDestroyed)
                return;
            _anchored = value;
            PutInPlace();
        }
    }

    /// <summary>How much larger the rectangle is than the span of its anchors.</summary>
    public Vector2 SizeDelta { get; set => Change(ref field, value); } = new(100);

    /// <summary>From the lower left anchor to the lower left corner.</summary>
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

    /// <summary>From the upper right anchor to the upper right corner.</summary>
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

    /// <summary>The rectangle in the object's own space, where the pivot is the origin.</summary>
    public Rect Rect => new(-_size * Pivot, _size);

    /// <summary>The actual size. Setting it keeps the pivot in place.</summary>
    [NotCopied]
    public Vector2 Size
    {
        get => _size;
        set => SizeDelta += value - _size;
    }

    /// <summary>From the parent's lower left corner to this one's, whatever the anchors and the pivot.</summary>
    [NotCopied]
    public Vector2 CornerPosition
    {
        get => LocalPlace - _size * Pivot - ParentRect.Position;
        set => AnchoredPosition += value - CornerPosition;
    }

    /// <summary>The true size times every scale up to the canvas.</summary>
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

    /// <summary>Lower left, upper left, upper right, lower right.</summary>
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

    /// <summary>The nearest canvas around the element, its own object included, or null.</summary>
    public UiCanvas? Canvas
    {
        get
        {
            for (var place = Transform; place != null; place = place.Parent)
            {
                if (place.UiRect?.OwnCanvas is { } canvas)
                    return canvas;
            }

            return null;
        }
    }

    /// <summary>The canvas on this object, cached to avoid a search in every frame.</summary>
    internal UiCanvas? OwnCanvas { get; set; }

    internal UiGraphic? Graphic { get; set; }

    internal UiMask? Mask { get; set; }

    internal UiGroup? Common { get; set; }

    internal UiLayoutGroup? Group { get; set; }

    internal UiFitter? Fitter { get; set; }

    /// <summary>Whether the layout of this rectangle waits to run.</summary>
    internal bool IsMarked { get; set; }

    internal Rect ParentRect => Transform.Parent?.UiRect?.Rect ?? default;

    private Vector2 LocalPlace => new(Transform.LocalPosition.X, Transform.LocalPosition.Y);

    private Vector2 ScaleOnCanvas
    {
        get
        {
            var scale = Vector2.One;
            for (var place = Transform; place != null && place.UiRect?.OwnCanvas == null; place = place.Parent)
                scale *= new Vector2(place.LocalScale.X, place.LocalScale.Y);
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

    internal static Ray OverlayRay(Vector2 point) => new(new Vector3(point, -1000), Vector3.UnitZ);

    internal Vector2? LocalPointOn(in Ray ray)
    {
        if (!Matrix4x4.Invert(Transform.ToWorld, out var toLocal))
            return null;
        var origin = Vector3.Transform(ray.Origin, toLocal);
        var direction = Vector3.TransformNormal(ray.Direction, toLocal);
        if (MathF.Abs(direction.Z) < 1e-9f)
            return null;
        var hit = origin - direction * (origin.Z / direction.Z);
        return new Vector2(hit.X, hit.Y);
    }

    /// <summary>Brings size and place in line with the parent's rectangle, and the children in line with this one.</summary>
    internal void Fit()
    {
        if (IsDestroyed)
            return;
        _ = AnchoredPosition;
        var parent = ParentRect;
        var span = parent.Size * (AnchorMax - AnchorMin);
        _reference = parent.Position + parent.Size * AnchorMin + span * Pivot;
        PutInPlace();
        var size = span + SizeDelta;
        var resized = size != _size;
        _size = size;
        if (resized)
            SizeChanged();
    }

    internal override void AttachTo(SceneObject owner)
    {
        base.AttachTo(owner);
        _placed = LocalPlace;
        _anchored = _placed;
        Transform.UiRect = this;
        Fit();
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        TellParentGroup();
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        TellParentGroup();
    }

    internal override void OnDestroyed()
    {
        base.OnDestroyed();
        if (Transform.UiRect == this)
            Transform.UiRect = null;
    }

    internal void ChildrenChanged() => Group?.MarkChanged();

    internal void TellParentGroup() => Transform.Parent?.UiRect?.Group?.MarkChanged();

    /// <summary>Tells the layout that the element's desired size has changed.</summary>
    internal void WishChanged()
    {
        if (Fitter != null && IsLive)
            UiLayout.Mark(this);
        TellParentGroup();
    }

    private static bool IsSound(Vector2 value) => float.IsFinite(value.X) && float.IsFinite(value.Y);

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value || IsDestroyed)
            return;
        if (!IsSound(value))
        {
            UiFaults.ReportUnsound(this);
            return;
        }

        var oldPivot = Pivot;
        field = value;
        Fit();
        if (Pivot != oldPivot)
            ShapeChanged();
    }

    private void PutInPlace()
    {
        var place = _reference + _anchored;
        _placed = place;
        if (place != LocalPlace)
            Transform.LocalPosition = new Vector3(place, Transform.LocalPosition.Z);
    }

    private void SizeChanged()
    {
        ShapeChanged();
        Group?.MarkChanged();
        UiLayout.NoteResized(this);
    }

    private void ShapeChanged()
    {
        Graphic?.Redraw();
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            if (Transform.Child(i).UiRect is not { } child)
                continue;
            child.Fit();
            (child.Fitter as UiAspectFitter)?.ParentResized();
        }
    }
}
