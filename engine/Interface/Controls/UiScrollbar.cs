using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Shows which part of a longer content is seen, and moves it. A bar that is higher than wide moves it up and down.</summary>
public sealed class UiScrollbar : UiControl, IDrag, IKeyTaker
{
    /// <summary>The minimum handle length in canvas units, so that it is easy to touch.</summary>
    private const float ShortestHandle = 32;

    // From the handle's middle to the pointer that drags it, as a share of the bar.
    private float _grabbed;

    /// <summary>Raised with the new value, whether the user or code changed it.</summary>
    public event Action<float>? Changed;

    /// <summary>The view that the bar moves and follows, if it has one.</summary>
    public UiScrollView? View { get; set; }

    /// <summary>The handle; one is created if it is missing.</summary>
    public UiRect? Handle
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>From 0, the left or lower end, to 1.</summary>
    public float Value
    {
        get;
        set
        {
            if (float.IsNaN(value) || field == (value = Math.Clamp(value, 0, 1)))
                return;
            field = value;
            Show();
            if (View.Exists())
                MoveView(value);
            UiCalls.Raise(Changed, value, this);
        }
    } = 1;

    /// <summary>The visible fraction of the content. At 1 the handle is hidden.</summary>
    public float SeenShare
    {
        get;
        set
        {
            if (float.IsNaN(value) || field == value)
                return;
            field = value;
            Show();
        }
    } = 0.2f;

    private int Axis => UiRect.Size.Y > UiRect.Size.X ? 1 : 0;

    private float HandleShare => Math.Clamp(Math.Max(SeenShare, ShortestHandle / Math.Max(UiRect.Size[Axis], 1)), 0, 1);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (ShareAt(pointer) is not { } share)
            return;
        _grabbed = share - (Value * (1 - HandleShare) + HandleShare / 2);
        // A press outside the handle moves it to the pointer.
        if (MathF.Abs(_grabbed) > HandleShare / 2)
            _grabbed = 0;
        Follow(share);
    }

    public void OnDragBegin(PointerEvent pointer)
    {
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (ShareAt(pointer) is { } share)
            Follow(share);
    }

    public void OnDragEnd(PointerEvent pointer)
    {
    }

    void IKeyTaker.Strike(Key key)
    {
        var page = SeenShare < 1 ? SeenShare / (1 - SeenShare) : 0;
        Value = key switch
        {
            Key.Up or Key.Right => Value + page / 5,
            Key.Down or Key.Left => Value - page / 5,
            Key.PageUp => Value + page,
            Key.PageDown => Value - page,
            Key.Home => Axis,
            Key.End => 1 - Axis,
            _ => Value,
        };
    }

    /// <summary>Updates the bar from the view's position.</summary>
    internal void FollowView()
    {
        if (!Handle.Exists())
            Handle = MakeHandle();
        if (!View.Exists())
            return;
        SeenShare = View.SeenShare(Axis);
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

    private float? ShareAt(PointerEvent pointer)
    {
        if (pointer.Button != 0 || !Interactable || UiRect.ScreenToLocal(pointer.Position, pointer.Camera) is not { } point)
            return null;
        var length = UiRect.Size[Axis];
        return length > 0 ? (point[Axis] - UiRect.Rect.Position[Axis]) / length : null;
    }

    private void Follow(float share)
    {
        if (HandleShare < 1)
            Value = (share - _grabbed - HandleShare / 2) / (1 - HandleShare);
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

    private UiRect MakeHandle()
    {
        var handle = UiMaking.Fill<UiImage>("Handle", this);
        handle.Color = new Color(0, 0, 0, 0.35f);
        return handle.UiRect;
    }

    private void Show()
    {
        if (!Handle.Exists())
            return;
        Handle.SceneObject.Active = SeenShare < 1;
        var from = Handle.AnchorMin;
        var to = Handle.AnchorMax;
        from[Axis] = Value * (1 - HandleShare);
        to[Axis] = from[Axis] + HandleShare;
        Handle.AnchorMin = from;
        Handle.AnchorMax = to;
    }
}
