using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A scrollbar, which shows and controls the position of a scroll view. It is vertical if it is higher than wide.</summary>
public sealed class UiScrollbar : UiControl, IDrag, IKeyHandler
{
    /// <summary>The minimum handle length in canvas units, so that it is easy to touch.</summary>
    private const float MinHandleLength = 32;

    /// <summary>The distance from the handle's centre to the pointer that drags it, as a fraction of the bar's length.</summary>
    private float _grabOffset;

    /// <summary>The scroll view that the bar controls, or null.</summary>
    public UiScrollView? View { get; set; }

    /// <summary>The handle; one is created if it is missing.</summary>
    public UiRect? Handle
    {
        get;
        set
        {
            field = value;
            UpdateHandle();
        }
    }

    /// <summary>The scroll position, from 0 at the left or lower end to 1.</summary>
    public float Value
    {
        get;
        set
        {
            var clamped = Math.Clamp(value, 0, 1);
            if (float.IsNaN(value) || field == clamped)
                return;
            field = clamped;
            UpdateHandle();
            if (View.Exists())
                MoveView(clamped);
        }
    } = 1;

    /// <summary>The visible fraction of the content. At 1 the handle is hidden.</summary>
    public float VisibleShare
    {
        get;
        set
        {
            if (float.IsNaN(value) || field == value)
                return;
            field = value;
            UpdateHandle();
        }
    } = 0.2f;

    private int Axis => UiRect.Size.Y > UiRect.Size.X ? 1 : 0;

    private float HandleFraction => Math.Clamp(Math.Max(VisibleShare, MinHandleLength / Math.Max(UiRect.Size[Axis], 1)), 0, 1);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (FractionAt(pointer) is not { } fraction)
            return;
        _grabOffset = fraction - (Value * (1 - HandleFraction) + HandleFraction / 2);
        // A press outside the handle moves the handle's centre to the pointer.
        if (MathF.Abs(_grabOffset) > HandleFraction / 2)
            _grabOffset = 0;
        MoveHandle(fraction);
    }

    public void OnDragBegin(PointerEvent pointer)
    {
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (FractionAt(pointer) is { } fraction)
            MoveHandle(fraction);
    }

    public void OnDragEnd(PointerEvent pointer)
    {
    }

    void IKeyHandler.HandleKey(Key key)
    {
        const float StepsPerPage = 5;
        if (!Interactable)
            return;
        // A page is as long as the visible part, but Value runs only over the length of the hidden part.
        var page = VisibleShare < 1 ? VisibleShare / (1 - VisibleShare) : 0;
        // The content begins at 0 (left) on axis 0, and at 1 (top) on axis 1.
        var pageTowardsStart = Axis == 1 ? page : -page;
        Value = key switch
        {
            Key.Up or Key.Right => Value + page / StepsPerPage,
            Key.Down or Key.Left => Value - page / StepsPerPage,
            Key.PageUp => Value + pageTowardsStart,
            Key.PageDown => Value - pageTowardsStart,
            Key.Home => Axis,
            Key.End => 1 - Axis,
            _ => Value,
        };
    }

    /// <summary>Updates the bar from the view's position.</summary>
    internal void FollowView()
    {
        if (!Handle.Exists())
            Handle = AddHandle();
        if (!View.Exists())
            return;
        VisibleShare = View.VisibleShare(Axis);
        Value = View.NormalizedPosition[Axis];
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        InterfaceModule.Current.Scrollbars.Add(this);
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        InterfaceModule.Current.Scrollbars.Remove(this);
    }

    /// <summary>Returns the pointer's position along the bar, whose ends are at 0 and 1; null if the event does not move the handle.</summary>
    private float? FractionAt(PointerEvent pointer)
    {
        if (pointer.Button != 0 || !Interactable || UiRect.ScreenToLocal(pointer.Position, pointer.Camera) is not { } point)
            return null;
        var length = UiRect.Size[Axis];
        return length > 0 ? (point[Axis] - UiRect.Rect.Position[Axis]) / length : null;
    }

    private void MoveHandle(float fraction)
    {
        if (HandleFraction < 1)
            Value = (fraction - _grabOffset - HandleFraction / 2) / (1 - HandleFraction);
    }

    private void MoveView(float value)
    {
        var position = View!.NormalizedPosition;
        // Overscrolled content springs back by itself.
        if (Math.Clamp(position[Axis], 0, 1) == value)
            return;
        position[Axis] = value;
        View.Velocity = Vector2.Zero;
        View.NormalizedPosition = position;
    }

    private UiRect AddHandle()
    {
        var handle = ControlParts.AddElement<UiImage>("Handle", this);
        handle.Color = new Color(0, 0, 0, 0.35f);
        return handle.UiRect;
    }

    private void UpdateHandle()
    {
        if (!Handle.Exists())
            return;
        Handle.SceneObject.Active = VisibleShare < 1;
        var from = Handle.AnchorMin;
        var to = Handle.AnchorMax;
        from[Axis] = Value * (1 - HandleFraction);
        to[Axis] = from[Axis] + HandleFraction;
        Handle.AnchorMin = from;
        Handle.AnchorMax = to;
    }
}
