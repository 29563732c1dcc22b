using System;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

/// <summary>Makes the scroll view beside it a pager: after a drag the content glides to the nearest page, after a swipe to the next.</summary>
public sealed class ScrollRectSnap : ScriptComponent, IDrag, IPointerDown, IPointerUp
{
    /// <summary>A swipe forth counts at any speed, a swipe back from this one on.</summary>
    private const float SlowestSwipeBack = 1;

    public int screens = 2;

    /// <summary>The share of the way that a glide makes in a second, if it never slowed down.</summary>
    public float snapSpeed = 10;

    /// <summary>In canvas units per second: what is faster turns a page, however short it is.</summary>
    public float inertiaCutoffMagnitude = 10;

    /// <summary>How near to its page a glide ends, as a share of the whole way.</summary>
    public float snapMargin = 0.001f;

    public bool snapInH = true;
    public bool snapInV = true;

    /// <summary>Whether a drag begins with the press and ends with the release, instead of with the movement between them.</summary>
    public bool useEngineEvents;

    /// <summary>Where each page stands on the way from 0 to 1.</summary>
    public float[] points = [0];

    private UiScrollView? _scroll;
    private int _maxLockedPage;
    private int _currentPoint;
    private float? _targetH;
    private float? _targetV;
    private int _dragStartNearest;
    private bool _dragInit = true;

    public event Action? OnScrollBegan;

    public event Action? OnScrollEnded;

    /// <summary>Raised with the page each time one is chosen, also if it is the same.</summary>
    public event Action<int>? OnSnapped;

    /// <summary>Whether drags end at <see cref="MaxUnlockedPage"/>. Code goes where it wants.</summary>
    public bool LockPages { get; set; }

    public int MaxUnlockedPage
    {
        get => LockPages ? _maxLockedPage : screens;
        set => _maxLockedPage = value;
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

    /// <summary>Sets the number of pages and shows the first one.</summary>
    public void SetScreens(int screens)
    {
        this.screens = screens;
        CurrentPoint = 0;
        _targetH = _targetV = null;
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

    /// <summary>Notes the beginning of a drag and stops whatever glides.</summary>
    public void OnDrag()
    {
        if (_dragInit && _scroll != null)
        {
            OnScrollBegan?.Invoke();
            _dragStartNearest = FindNearest(_scroll.NormalizedPosition.X, points);
            _dragInit = false;
        }

        _targetH = _targetV = null;
    }

    /// <summary>Chooses the page that the content glides to, also when it was pulled past its first or last one.</summary>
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

        if (_scroll.Vertical && snapInV && position.Y is > 0 and < 1)
        {
            CurrentPoint = Math.Clamp(page, 0, MaxUnlockedPage);
            _targetV = points[CurrentPoint];
        }

        _dragInit = true;
    }

    /// <summary>The place of the point nearest to a value.</summary>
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

    /// <summary>Ends once the pager can be moved.</summary>
    public Transient ScrollAvailable(Scope? scope)
    {
        if (_scroll != null)
            return Transient.DeletedTransient();
        var wait = new Timer(1, onGoing: true, name: "WaitForScrollAvailability");
        wait.Tick += () =>
        {
            if (_scroll != null)
                wait.Delete();
        };
        return scope == null ? wait : scope.SetDependant(wait);
    }

    void IDrag.OnDragBegin(PointerEvent pointer)
    {
        if (!useEngineEvents && pointer.Button == 0)
            OnDrag();
    }

    void IDrag.OnDrag(PointerEvent pointer)
    {
        if (!useEngineEvents && pointer.Button == 0)
            OnDrag();
    }

    void IDrag.OnDragEnd(PointerEvent pointer)
    {
        if (!useEngineEvents && pointer.Button == 0)
            DragEnd();
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        if (useEngineEvents)
            OnDrag();
    }

    void IPointerUp.OnPointerUp(PointerEvent pointer)
    {
        if (useEngineEvents)
            DragEnd();
    }

    protected override void Begin()
    {
        _scroll = Get<UiScrollView>();
        if (_scroll == null)
            return;
        _scroll.Inertia = true;
        SetScreens(screens);
    }

    protected override void EachFrame()
    {
        if (_scroll == null || _targetH == null && _targetV == null)
            return;
        // Swipe and glide would pull at the content together.
        _scroll.Velocity = Vector2.Zero;
        var position = _scroll.NormalizedPosition;
        var share = Math.Clamp(snapSpeed * Clock.Delta, 0, 1);
        position = new Vector2(
            float.Lerp(position.X, _targetH ?? position.X, share), float.Lerp(position.Y, _targetV ?? position.Y, share));
        _scroll.NormalizedPosition = position;
        EndIfThere(ref _targetH, position.X);
        EndIfThere(ref _targetV, position.Y);
    }

    private void EndIfThere(ref float? target, float position)
    {
        if (target == null || MathF.Abs(position - target.Value) >= snapMargin)
            return;
        target = null;
        OnScrollEnded?.Invoke();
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
