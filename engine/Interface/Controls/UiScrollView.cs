using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Scrolls content that is larger than its viewport, by drag and wheel, with elastic ends.</summary>
public class UiScrollView : UiPart, IDrag, IWheel
{
    /// <summary>The fraction of its speed that the content keeps after one second.</summary>
    private const float SpeedKeptPerSecond = 0.135f;

    /// <summary>The time after which overscrolled content has sprung back more than half of the way.</summary>
    private const float ReturnSeconds = 0.1f;

    /// <summary>The speed in canvas units per second below which the content stops.</summary>
    private const float MinSpeed = 1;

    /// <summary>The overscroll in canvas units that is too small to matter.</summary>
    private const float PositionTolerance = 0.01f;

    private Rect _viewBounds;
    private Rect _contentBounds;
    private Vector2 _velocity;
    private Vector2 _lastPosition;
    private Vector2 _dragStartPoint;
    private Vector2 _dragStartPosition;
    private bool _isDragged;

    public UiRect? Content { get; set; }

    /// <summary>The viewport; if null, the view's own rectangle.</summary>
    public UiRect? Viewport { get; set; }

    /// <summary>Whether the user can scroll horizontally. <see cref="NormalizedPosition"/> can be set in any case.</summary>
    public bool Horizontal { get; set; } = true;

    /// <summary>Whether the user can scroll vertically. <see cref="NormalizedPosition"/> can be set in any case.</summary>
    public bool Vertical { get; set; } = true;

    /// <summary>Whether the content keeps moving after it is released.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>The distance in canvas units that one notch of the mouse wheel scrolls.</summary>
    public float WheelStep { get; set; } = 60;

    /// <summary>The content's velocity in canvas units per second, y up. Once <see cref="OnDragEnd"/> has run, it is the swipe's velocity.</summary>
    [NotCopied]
    public Vector2 Velocity
    {
        get => _velocity;
        set => _velocity = value;
    }

    /// <summary>The scroll position, from (0, 0) at the lower left to (1, 1) at the upper right. It is outside this range during overscroll.</summary>
    [NotCopied]
    public Vector2 NormalizedPosition
    {
        get
        {
            UpdateBounds();
            return new Vector2(NormalizedPositionOn(0), NormalizedPositionOn(1));
        }
        set
        {
            if (!Content.Exists())
                return;
            UpdateBounds();
            var scrollRange = _contentBounds.Size - _viewBounds.Size;
            var wanted = _viewBounds.Position - Vector2.Max(scrollRange, Vector2.Zero) * value;
            var move = wanted - _contentBounds.Position;
            for (var axis = 0; axis < 2; axis++)
            {
                if (scrollRange[axis] <= 0 || !float.IsFinite(move[axis]))
                    move[axis] = 0;
            }

            SetContentPosition(Content.AnchoredPosition + move);
        }
    }

    /// <summary>The rectangle in which the content is visible.</summary>
    private UiRect ViewRect => Viewport.Exists() ? Viewport : UiRect;

    public void OnDragBegin(PointerEvent pointer)
    {
        if (pointer.Button != 0 || !Content.Exists() || ViewRect.ScreenToLocal(pointer.Position, pointer.Camera) is not { } point)
            return;
        UpdateBounds();
        _isDragged = true;
        _velocity = Vector2.Zero;
        _dragStartPoint = point;
        _dragStartPosition = Content.AnchoredPosition;
        _lastPosition = Content.AnchoredPosition;
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!_isDragged || !Content.Exists() || ViewRect.ScreenToLocal(pointer.Position, pointer.Camera) is not { } point)
            return;
        UpdateBounds();
        var position = _dragStartPosition + point - _dragStartPoint;
        var correction = BoundsCorrection(position - Content.AnchoredPosition);
        var overscroll = new Vector2(RubberBand(correction.X, _viewBounds.Width), RubberBand(correction.Y, _viewBounds.Height));
        ScrollTo(position + correction - overscroll);
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        if (pointer.Button != 0)
            return;
        // A quick swipe may begin and end in one frame.
        if (_isDragged && Content.Exists() && Content.AnchoredPosition != _lastPosition)
            TrackDragVelocity(Clock.UnscaledDelta);
        _isDragged = false;
    }

    public void OnWheel(PointerEvent pointer)
    {
        if (!Content.Exists())
            return;
        UpdateBounds();
        var notches = Vertical ? -pointer.Wheel : new Vector2(pointer.Wheel.Y - pointer.Wheel.X, 0);
        var move = notches * WheelStep;
        _velocity = Vector2.Zero;
        ScrollTo(Content.AnchoredPosition + move + BoundsCorrection(move));
    }

    /// <summary>Returns the fraction of the content's width (axis 0) or height (axis 1) that is visible, up to 1.</summary>
    internal float VisibleShare(int axis)
    {
        UpdateBounds();
        return _contentBounds.Size[axis] > _viewBounds.Size[axis] ? _viewBounds.Size[axis] / _contentBounds.Size[axis] : 1;
    }

    /// <summary>Advances the content's inertia, and its return from overscroll.</summary>
    internal void Step(float seconds)
    {
        if (!Content.Exists() || seconds <= 0)
            return;
        var position = Content.AnchoredPosition;
        if (_isDragged)
        {
            TrackDragVelocity(seconds);
            return;
        }

        UpdateBounds();
        var correction = BoundsCorrection(Vector2.Zero);
        if (correction.Length() < PositionTolerance && _velocity == Vector2.Zero)
            return;
        for (var axis = 0; axis < 2; axis++)
            position[axis] = Glide(position[axis], correction[axis], axis, seconds);
        ScrollTo(position);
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

    /// <summary>Moves the content to an anchored position. Everything in this class that scrolls calls this method.</summary>
    protected virtual void SetContentPosition(Vector2 position)
    {
        if (!Content.Exists() || position == Content.AnchoredPosition)
            return;
        Content.AnchoredPosition = position;
        UpdateBounds();
    }

    /// <summary>Moves the content, but only in the directions in which the user can scroll.</summary>
    private void ScrollTo(Vector2 position)
    {
        var old = Content!.AnchoredPosition;
        SetContentPosition(new Vector2(Horizontal ? position.X : old.X, Vertical ? position.Y : old.Y));
    }

    /// <summary>Measures the current bounds of the viewport and the content.</summary>
    private void UpdateBounds()
    {
        _viewBounds = ViewRect.Rect;
        _contentBounds = _viewBounds;
        if (Content.Exists() && Matrix4x4.Invert(ViewRect.Transform.ToWorld, out var toViewport))
            _contentBounds = TransformedBounds.Of(Content.Rect, Content.Transform.ToWorld * toViewport);
    }

    private void TrackDragVelocity(float seconds)
    {
        // Smooth the velocity over about a tenth of a second, because a pointer moves unevenly.
        const float Smoothing = 10;
        if (seconds <= 0)
            return;
        var position = Content!.AnchoredPosition;
        _velocity = Vector2.Lerp(_velocity, (position - _lastPosition) / seconds, MathF.Min(1, seconds * Smoothing));
        _lastPosition = position;
    }

    private float NormalizedPositionOn(int axis)
    {
        var scrollRange = _contentBounds.Size[axis] - _viewBounds.Size[axis];
        // Content that fits into the view is at its start, which is 0 (left) horizontally and 1 (top) vertically.
        return scrollRange > 0 ? (_viewBounds.Position[axis] - _contentBounds.Position[axis]) / scrollRange : axis;
    }

    /// <summary>Returns the correction that brings the content back into bounds after a move. Content that fits is aligned top left.</summary>
    private Vector2 BoundsCorrection(Vector2 move)
    {
        var lowerLeft = _contentBounds.Position + move - _viewBounds.Position;
        var upperRight = lowerLeft + _contentBounds.Size - _viewBounds.Size;
        var correction = Vector2.Zero;
        if (Horizontal)
        {
            var fits = _contentBounds.Width <= _viewBounds.Width;
            correction.X = fits ? -lowerLeft.X : MathF.Min(MathF.Max(0, -upperRight.X), -lowerLeft.X);
        }

        if (Vertical)
        {
            var fits = _contentBounds.Height <= _viewBounds.Height;
            correction.Y = fits ? -upperRight.Y : MathF.Min(MathF.Max(0, -upperRight.Y), -lowerLeft.Y);
        }

        return correction;
    }

    /// <summary>Returns the overscroll at which content is shown when it is dragged past its end, which grows ever more slowly.</summary>
    private static float RubberBand(float distance, float viewLength)
    {
        const float Stiffness = 0.55f;
        if (viewLength <= 0)
            return 0;
        return (1 - 1 / (MathF.Abs(distance) * Stiffness / viewLength + 1)) * viewLength * MathF.Sign(distance);
    }

    private float Glide(float position, float correction, int axis, float seconds)
    {
        var speed = _velocity[axis];
        if (MathF.Abs(correction) > PositionTolerance)
        {
            // A critically damped spring returns without oscillating.
            var frequency = 2 / ReturnSeconds;
            var distance = -correction;
            var step = (speed + frequency * distance) * seconds;
            var decay = MathF.Exp(-frequency * seconds);
            _velocity[axis] = (speed - frequency * step) * decay;
            return position + correction + (distance + step) * decay;
        }

        speed = Inertia ? speed * MathF.Pow(SpeedKeptPerSecond, seconds) : 0;
        _velocity[axis] = MathF.Abs(speed) < MinSpeed ? 0 : speed;
        return position + correction + _velocity[axis] * seconds;
    }
}
