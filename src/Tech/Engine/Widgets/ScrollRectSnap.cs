using System;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

/// <summary>Turns a scroll view into a pager, which snaps to the nearest page after a drag and to the next page after a swipe.</summary>
public sealed class ScrollRectSnap : ScriptComponent, IDrag, IPointerDown, IPointerUp
{
    /// <summary>The minimum horizontal speed of a backward swipe. Swipes in both directions must also exceed <see cref="inertiaCutoffMagnitude"/>.</summary>
    private const float SlowestSwipeBack = 1;

    public int screens = 2;

    /// <summary>The snapping speed, as a fraction of the remaining distance per second.</summary>
    public float snapSpeed = 10;

    /// <summary>The speed in canvas units per second above which even a short drag turns the page.</summary>
    public float inertiaCutoffMagnitude = 10;

    /// <summary>The distance from a page at which snapping ends, as a fraction of the scroll range.</summary>
    public float snapMargin = 0.001f;

    public bool snapInH = true;
    public bool snapInV = true;

    /// <summary>Whether a drag begins with the press, instead of with the first movement.</summary>
    /// <remarks>A press on a button inside the view belongs to the button, so a drag that starts there still begins with the movement.</remarks>
    public bool useEngineEvents;

    /// <summary>Each page's scroll position, from 0 to 1.</summary>
    public float[] points = [0];

    private UiScrollView? _scroll;
    private int _maxUnlockedPage;
    private int _currentPoint;
    private float? _targetH;
    private float? _targetV;
    private int _dragStartNearest;
    private bool _hasDragStart;
    private bool _isDragged;

    public event Action? OnScrollBegan;

    public event Action? OnScrollEnded;

    /// <summary>Raised with the page's index whenever one is chosen, even if it is unchanged.</summary>
    public event Action<int>? OnSnapped;

    /// <summary>Whether the view snaps back after a drag past <see cref="MaxUnlockedPage"/>. Code can still go to any page.</summary>
    public bool LockPages { get; set; }

    public int MaxUnlockedPage
    {
        get => LockPages ? _maxUnlockedPage : screens;
        set => _maxUnlockedPage = value;
    }

    public int CurrentPoint
    {
        get => _currentPoint;
        set
        {
            _currentPoint = value;
            OnSnapped?.Invoke(value);
        }
    }

    private bool CanBeDragged => _scroll is { Horizontal: true } or { Vertical: true };

    /// <summary>Sets the number of pages and shows the first one.</summary>
    public void SetScreens(int screens)
    {
        this.screens = screens;
        CurrentPoint = 0;
        _targetH = null;
        _targetV = null;
        if (_scroll != null)
            _scroll.NormalizedPosition = _scroll.NormalizedPosition with { X = 0 };
        points = [0];
        if (screens < 2)
            return;
        points = new float[screens];
        var step = 1f / (screens - 1);
        for (var i = 0; i < screens; i++)
            points[i] = step * i;
    }

    public void ScrollToPage(int page)
    {
        OnScrollBegan?.Invoke();
        CurrentPoint = Math.Clamp(page, 0, points.Length - 1);
        _targetH = points[CurrentPoint];
    }

    public void Left()
    {
        if (CurrentPoint > 0)
            ScrollToPage(CurrentPoint - 1);
    }

    public void Right()
    {
        if (CurrentPoint < points.Length - 1)
            ScrollToPage(CurrentPoint + 1);
    }

    /// <summary>Records the start of a drag and stops any snapping.</summary>
    public void OnDrag()
    {
        if (!_hasDragStart && _scroll != null)
        {
            OnScrollBegan?.Invoke();
            _dragStartNearest = FindNearest(_scroll.NormalizedPosition.X, points);
            _hasDragStart = true;
        }

        _targetH = null;
        _targetV = null;
    }

    /// <summary>Chooses the page to snap to, even if the content was dragged past either end.</summary>
    public void DragEnd()
    {
        if (_scroll == null)
            return;
        var position = _scroll.NormalizedPosition;
        var page = ChoosePage(position.X);
        if (_scroll.Horizontal && snapInH)
        {
            CurrentPoint = Math.Clamp(page, 0, MaxUnlockedPage);
            _targetH = points[CurrentPoint];
        }

        // This page is also chosen by the horizontal position, so a view that only scrolls vertically returns to its first page: switch "snapInV" off there.
        if (_scroll.Vertical && snapInV && position.Y is > 0 and < 1)
        {
            CurrentPoint = Math.Clamp(page, 0, MaxUnlockedPage);
            _targetV = points[CurrentPoint];
        }

        _hasDragStart = false;
    }

    /// <summary>Returns the index of the point nearest to a value.</summary>
    public int FindNearest(float value, float[] points)
    {
        var nearest = 0;
        for (var i = 1; i < points.Length; i++)
        {
            if (MathF.Abs(points[i] - value) < MathF.Abs(points[nearest] - value))
                nearest = i;
        }

        return nearest;
    }

    /// <summary>Returns a transient that ends once the pager can scroll.</summary>
    public Transient ScrollAvailable(Scope? scope)
    {
        var ready = new Sentry(() => _scroll != null);
        return scope == null ? ready : scope.SetDependant(ready);
    }

    void IDrag.OnDragBegin(PointerEvent pointer)
    {
        _isDragged = true;
        Drag(pointer);
    }

    void IDrag.OnDrag(PointerEvent pointer) => Drag(pointer);

    void IDrag.OnDragEnd(PointerEvent pointer)
    {
        _isDragged = false;
        Release(pointer);
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        if (useEngineEvents)
            Drag(pointer);
    }

    void IPointerUp.OnPointerUp(PointerEvent pointer)
    {
        // The scroll view knows a swipe's velocity only at the end of the drag, which comes next.
        if (useEngineEvents && !_isDragged)
            Release(pointer);
    }

    protected override void Begin()
    {
        _scroll = Get<UiScrollView>();
        if (_scroll == null)
            return;
        _scroll.Inertia = true;
        // The wheel would move the content without choosing a page.
        _scroll.WheelStep = 0;
        SetScreens(screens);
    }

    protected override void SwitchedOn()
    {
        // A view that was hidden during a drag has not received the end of it.
        _isDragged = false;
        CancelDrag();
    }

    protected override void EachFrame()
    {
        if (_scroll == null)
            return;
        if (!CanBeDragged)
            CancelDrag();
        if (_targetH == null && _targetV == null)
            return;
        // Inertia would otherwise fight the snapping.
        _scroll.Velocity = Vector2.Zero;
        var position = _scroll.NormalizedPosition;
        var fraction = Math.Clamp(snapSpeed * Clock.Delta, 0, 1);
        position = new Vector2(
            float.Lerp(position.X, _targetH ?? position.X, fraction), float.Lerp(position.Y, _targetV ?? position.Y, fraction));
        _scroll.NormalizedPosition = position;
        EndSnapAtTarget(ref _targetH, position.X);
        EndSnapAtTarget(ref _targetV, position.Y);
    }

    private void EndSnapAtTarget(ref float? target, float position)
    {
        if (target == null || MathF.Abs(position - target.Value) >= snapMargin)
            return;
        target = null;
        OnScrollEnded?.Invoke();
    }

    // If the view cannot be dragged, a touch must not stop the snapping, because nothing would start it again.
    private void Drag(PointerEvent pointer)
    {
        if (pointer.Button == 0 && CanBeDragged)
            OnDrag();
    }

    /// <summary>Returns to the current page if the view has been dragged away from it.</summary>
    private void CancelDrag()
    {
        if (!_hasDragStart)
            return;
        _hasDragStart = false;
        ScrollToPage(CurrentPoint);
    }

    private void Release(PointerEvent pointer)
    {
        if (pointer.Button == 0 && _hasDragStart)
            DragEnd();
    }

    private int ChoosePage(float position)
    {
        var page = FindNearest(position, points);
        var speed = _scroll!.Velocity;
        if (page != _dragStartNearest || speed.Length() <= inertiaCutoffMagnitude)
            return page;
        if (speed.X < 0)
            page++;
        else if (speed.X > SlowestSwipeBack)
            page--;
        return Math.Clamp(page, 0, points.Length - 1);
    }
}
