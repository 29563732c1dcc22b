using System.Numerics;

namespace GameEngine;

/// <summary>Tracks one pointer button from press to release.</summary>
internal sealed class UiPress(int button)
{
    /// <summary>The distance at which a press becomes a drag, in pixels at a window height of 784.</summary>
    private const float DragStart = 12;

    private SceneObject? _dragged;
    private Camera? _camera;
    private Vector2 _from;
    private bool _isDown;
    private bool _isDragging;
    private bool _mayClick;

    /// <summary>The object that has taken the press.</summary>
    public SceneObject? Target { get; private set; }

    public void Follow(UiDispatcher dispatcher, InputState input, UiHit? hit, Vector2 moved, bool pressIsTaken)
    {
        if (input.ButtonsDown[button] && !pressIsTaken)
            Begin(dispatcher, hit, input.Position);
        if (!_isDown)
            return;
        if (input.ButtonsLost[button])
            Cancel(input.Position);
        else
        {
            // Also in the frame of the release: a quick swipe may fall between two frames.
            if (moved != Vector2.Zero)
                Move(input.Position, moved);
            if (input.ButtonsUp[button])
                End(hit, input.Position);
        }
    }

    /// <summary>Ends the press without a click.</summary>
    public void Cancel(Vector2 position)
    {
        if (!_isDown)
            return;
        _mayClick = false;
        End(null, position);
    }

    private void Begin(UiDispatcher dispatcher, UiHit? hit, Vector2 position)
    {
        var touched = hit?.SceneObject;
        _isDown = true;
        _isDragging = false;
        _mayClick = true;
        _from = position;
        _camera = hit?.Graphic.Canvas?.Root.ViewCamera;
        _dragged = UiTargets.Nearest<IDrag>(touched, PointerEventKind.Drag);
        Target = UiTargets.Nearest<IPointerDown>(touched, PointerEventKind.Down)
            ?? UiTargets.Nearest<IPointerClick>(touched, PointerEventKind.Click);
        if (dispatcher.Selected is { } selected && touched?.Transform.IsWithin(selected.Transform) != true)
            dispatcher.Select(null);
        var happened = Event(position, default);
        UiTargets.Call<IPointerDown>(Target, PointerEventKind.Down, happened, taker => taker.OnPointerDown(happened));
    }

    private void Move(Vector2 position, Vector2 moved)
    {
        if (!_dragged.Exists())
            return;
        if (!_isDragging)
        {
            var needed = DragStart * Window.Height / 784;
            if (Vector2.DistanceSquared(position, _from) < needed * needed)
                return;
            BeginDrag(position);
        }

        var happened = Event(position, moved);
        UiTargets.Call<IDrag>(_dragged, PointerEventKind.Drag, happened, taker => taker.OnDrag(happened));
    }

    private void BeginDrag(Vector2 position)
    {
        _isDragging = true;
        if (_dragged != Target)
        {
            _mayClick = false;
            LetGo(position);
        }

        // Begin the drag at the press position, so that dragged objects do not jump.
        var happened = Event(_from, default);
        UiTargets.Call<IDrag>(_dragged, PointerEventKind.DragBegin, happened, taker => taker.OnDragBegin(happened));
    }

    private void End(UiHit? hit, Vector2 position)
    {
        _isDown = false;
        var pressed = Target;
        var clicked = _mayClick && pressed != null && UiTargets.Nearest<IPointerClick>(hit?.SceneObject, PointerEventKind.Click) == pressed;
        var happened = Event(position, default);
        LetGo(position);
        if (clicked)
            UiTargets.Call<IPointerClick>(pressed, PointerEventKind.Click, happened, taker => taker.OnPointerClick(happened));
        if (_isDragging)
            UiTargets.Call<IDrag>(_dragged, PointerEventKind.DragEnd, happened, taker => taker.OnDragEnd(happened));
        _isDragging = false;
        _dragged = null;
    }

    private void LetGo(Vector2 position)
    {
        var happened = Event(position, default);
        var pressed = Target;
        Target = null;
        UiTargets.Call<IPointerUp>(pressed, PointerEventKind.Up, happened, taker => taker.OnPointerUp(happened));
    }

    private PointerEvent Event(Vector2 position, Vector2 moved) => new()
    {
        Button = button,
        Position = position,
        Moved = moved,
        Pressed = Target,
        Camera = _camera,
    };
}
