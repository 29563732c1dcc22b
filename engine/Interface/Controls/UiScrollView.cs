using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Scrolls content that is larger than its viewport, by drag and wheel, with elastic ends.</summary>
public class UiScrollView : UiPart, IDrag, IWheel
{
    /// <summary>The fraction of its speed that the content keeps after one second.</summary>
    private const float SpeedKept = 0.135f;

    /// <summary>The approximate time in seconds for overscrolled content to spring back.</summary>
    private const float ReturnTime = 0.1f;

    /// <summary>The speed in canvas units per second below which the content stops.</summary>
    private const float Rest = 1;

    /// <summary>The distance in canvas units below which the content counts as in place.</summary>
    private const float InPlace = 0.01f;

    private Rect _window;
    private Rect _extent;
    private Vector2 _velocity;
    private Vector2 _last;
    private Vector2 _grabbed;
    private Vector2 _start;
    private bool _isDragged;

    /// <summary>Raised with <see cref="NormalizedPosition"/> whenever the content has moved.</summary>
    public event Action<Vector2>? Changed;

    public UiRect? Content { get; set; }

    /// <summary>The viewport; if null, the view's own rectangle.</summary>
    public UiRect? Viewport { get; set; }

    public bool Horizontal { get; set; } = true;

    public bool Vertical { get; set; } = true;

    /// <summary>Whether the content goes on moving after the release.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Canvas units for a notch of the wheel.</summary>
    public float WheelStep { get; set; } = 60;

    /// <summary>The content's velocity in canvas units per second, y up. In a release handler it is the swipe's velocity.</summary>
    [NotCopied]
    public Vector2 Velocity
    {
        get => _velocity;
        set => _velocity = value;
    }

    /// <summary>From the lower left (0, 0) to the upper right (1, 1); beyond that while the content is pulled past its ends.</summary>
    [NotCopied]
    public Vector2 NormalizedPosition
    {
        get
        {
            UpdateBounds();
            return new Vector2(Position(0), Position(1));
        }
        set
        {
            if (!Content.Exists())
                return;
            UpdateBounds();
            var hidden = _extent.Size - _window.Size;
            var wanted = _window.Position - Vector2.Max(hidden, Vector2.Zero) * value;
            var move = wanted - _extent.Position;
            for (var axis = 0; axis < 2; axis++)
            {
                if (hidden[axis] <= 0 || !float.IsFinite(move[axis]))
                    move[axis] = 0;
            }

            MoveTo(Content.AnchoredPosition + move);
        }
    }

    private UiRect Window => Viewport.Exists() ? Viewport : UiRect;

    public virtual void OnDragBegin(PointerEvent pointer)
    {
        if (pointer.Button != 0 || !Content.Exists() || Window.ScreenToLocal(pointer.Position, pointer.Camera) is not { } point)
            return;
        UpdateBounds();
        _isDragged = true;
        _velocity = Vector2.Zero;
        _grabbed = point;
        _start = _last = Content.AnchoredPosition;
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!_isDragged || !Content.Exists() || Window.ScreenToLocal(pointer.Position, pointer.Camera) is not { } point)
            return;
        UpdateBounds();
        var position = _start + point - _grabbed;
        var beyond = Beyond(position - Content.AnchoredPosition);
        MoveTo(position + beyond - new Vector2(Give(beyond.X, _window.Width), Give(beyond.Y, _window.Height)));
    }

    public virtual void OnDragEnd(PointerEvent pointer)
    {
        if (pointer.Button != 0)
            return;
        // A quick swipe may begin and end in one frame.
        if (_isDragged && Content.Exists() && Content.AnchoredPosition != _last)
            FollowPull(Clock.UnscaledDelta);
        _isDragged = false;
    }

    public virtual void OnWheel(PointerEvent pointer)
    {
        if (!Content.Exists())
            return;
        UpdateBounds();
        var turned = Vertical ? -pointer.Wheel : new Vector2(pointer.Wheel.Y - pointer.Wheel.X, 0);
        var move = turned * WheelStep;
        _velocity = Vector2.Zero;
        MoveTo(Content.AnchoredPosition + move + Beyond(move));
    }

    /// <summary>Returns the fraction of the content's width (axis 0) or height (axis 1) that is visible, up to 1.</summary>
    internal float SeenShare(int axis)
    {
        UpdateBounds();
        return _extent.Size[axis] > _window.Size[axis] ? _window.Size[axis] / _extent.Size[axis] : 1;
    }

    /// <summary>Lets the content glide, or return from beyond its ends.</summary>
    internal void Step(float seconds)
    {
        if (!Content.Exists() || seconds <= 0)
            return;
        var position = Content.AnchoredPosition;
        if (_isDragged)
        {
            FollowPull(seconds);
            return;
        }

        UpdateBounds();
        var beyond = Beyond(Vector2.Zero);
        if (beyond.Length() < InPlace && _velocity == Vector2.Zero)
            return;
        for (var axis = 0; axis < 2; axis++)
            position[axis] = Glide(position[axis], beyond[axis], axis, seconds);
        MoveTo(position);
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        InterfaceModule.Current.ScrollViews.Add(this);
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        InterfaceModule.Current.ScrollViews.Remove(this);
        _isDragged = false;
        _velocity = Vector2.Zero;
    }

    /// <summary>Puts the content at an anchored position; all movement comes through here.</summary>
    protected virtual void SetContentPosition(Vector2 position)
    {
        if (!Content.Exists())
            return;
        var old = Content.AnchoredPosition;
        var wanted = new Vector2(Horizontal ? position.X : old.X, Vertical ? position.Y : old.Y);
        if (wanted == old)
            return;
        Content.AnchoredPosition = wanted;
        UpdateBounds();
    }

    /// <summary>Measures the current bounds of the viewport and the content.</summary>
    protected void UpdateBounds()
    {
        _window = Window.Rect;
        _extent = _window;
        if (Content.Exists() && Matrix4x4.Invert(Window.Transform.ToWorld, out var toWindow))
            _extent = FlatBox.Of(Content.Rect, Content.Transform.ToWorld * toWindow);
    }

    private void FollowPull(float seconds)
    {
        var position = Content!.AnchoredPosition;
        _velocity = Vector2.Lerp(_velocity, (position - _last) / seconds, MathF.Min(1, seconds * 10));
        _last = position;
    }

    private void MoveTo(Vector2 position)
    {
        var before = Content!.AnchoredPosition;
        SetContentPosition(position);
        if (Content.Exists() && Content.AnchoredPosition != before)
            UiCalls.Raise(Changed, NormalizedPosition, this);
    }

    private float Position(int axis)
    {
        var hidden = _extent.Size[axis] - _window.Size[axis];
        // Content that fits counts as shown from its beginning: left and top.
        return hidden > 0 ? (_window.Position[axis] - _extent.Position[axis]) / hidden : axis;
    }

    /// <summary>Returns the correction that brings the content back into bounds after a move. Content that fits is aligned top left.</summary>
    private Vector2 Beyond(Vector2 move)
    {
        var min = _extent.Position + move - _window.Position;
        var max = min + _extent.Size - _window.Size;
        var back = new Vector2(
            min.X > 0 || _extent.Width <= _window.Width ? -min.X : max.X < 0 ? -max.X : 0,
            max.Y < 0 || _extent.Height <= _window.Height ? -max.Y : min.Y > 0 ? -min.Y : 0);
        return new Vector2(Horizontal ? back.X : 0, Vertical ? back.Y : 0);
    }

    /// <summary>The farther content is pulled past its end, the less it follows.</summary>
    private static float Give(float beyond, float length) =>
        length <= 0 ? 0 : (1 - 1 / (MathF.Abs(beyond) * 0.55f / length + 1)) * length * MathF.Sign(beyond);

    private float Glide(float position, float beyond, int axis, float seconds)
    {
        var speed = _velocity[axis];
        if (MathF.Abs(beyond) > InPlace)
        {
            // A critically damped spring returns without oscillating.
            var pull = 2 / ReturnTime;
            var distance = -beyond;
            var step = (speed + pull * distance) * seconds;
            var fade = MathF.Exp(-pull * seconds);
            _velocity[axis] = (speed - pull * step) * fade;
            return position + beyond + (distance + step) * fade;
        }

        speed = Inertia ? speed * MathF.Pow(SpeedKept, seconds) : 0;
        _velocity[axis] = MathF.Abs(speed) < Rest ? 0 : speed;
        return position + beyond + _velocity[axis] * seconds;
    }
}
