using System.Numerics;

namespace GameEngine;

/// <summary>Tracks one pointer button from press to release, and sends the press, drag and click events.</summary>
internal sealed class UiPress(int button)
{
    /// <summary>The distance at which a press becomes a drag, in pixels at the window's design height.</summary>
    private const float DragThresholdPixels = 12;

    // The graphic that was hit, and the pressed point in its local space.
    private UiGraphic? _pressedGraphic;
    private Vector2 _pressedPoint;

    private SceneObject? _dragged;
    private Camera? _camera;
    private Vector2 _pressPosition;
    private bool _isDown;
    private bool _isDragging;
    private bool _mayClick;

    /// <summary>The object that handles the press, or null.</summary>
    public SceneObject? Target { get; private set; }

    private static float DragThreshold => DragThresholdPixels * Window.Height / Window.DesignHeight;

    public void Update(UiDispatcher dispatcher, InputState input, UiHit? hit, bool hasMoved, bool pressIsTaken)
    {
        if (input.ButtonsDown[button] && !pressIsTaken)
            Begin(dispatcher, hit, input.Position);
        if (!_isDown)
            return;
        if (input.ButtonsLost[button])
        {
            Cancel(input.Position);
            return;
        }

        // Handle movement in the frame of the release too, because a quick swipe may take only one frame.
        if (hasMoved)
            Move(input.Position);
        if (input.ButtonsUp[button])
            End(hit, input.Position);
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
        var hitObject = hit?.SceneObject;
        _isDown = true;
        _isDragging = false;
        _mayClick = true;
        _pressPosition = position;
        _camera = hit?.Graphic.Canvas?.Root.ViewCamera;
        _pressedGraphic = hit?.Graphic;
        _pressedPoint = _pressedGraphic?.UiRect.ScreenToLocal(position, _camera) ?? default;
        _dragged = UiTargets.Nearest<IDrag>(hitObject, PointerEventKind.Drag);
        Target = UiTargets.Nearest<IPointerDown>(hitObject, PointerEventKind.Down)
            ?? UiTargets.Nearest<IPointerClick>(hitObject, PointerEventKind.Click);
        if (dispatcher.Selected is { } selected && hitObject?.Transform.IsWithin(selected.Transform) != true)
            dispatcher.Select(null);
        var pointerEvent = Event(position);
        UiTargets.Call<IPointerDown>(Target, PointerEventKind.Down, pointerEvent, listener => listener.OnPointerDown(pointerEvent));
    }

    private void Move(Vector2 position)
    {
        if (!_dragged.Exists())
            return;
        if (!_isDragging)
        {
            if (Vector2.Distance(position, _pressPosition) < DragThreshold)
                return;
            BeginDrag(position);
        }

        var pointerEvent = Event(position);
        UiTargets.Call<IDrag>(_dragged, PointerEventKind.Drag, pointerEvent, listener => listener.OnDrag(pointerEvent));
    }

    private void BeginDrag(Vector2 position)
    {
        _isDragging = true;
        if (_dragged != Target)
        {
            _mayClick = false;
            ReleaseTarget(position);
        }

        // Begin the drag at the press position, so that dragged objects do not jump.
        var pointerEvent = Event(_pressPosition);
        UiTargets.Call<IDrag>(_dragged, PointerEventKind.DragBegin, pointerEvent, listener => listener.OnDragBegin(pointerEvent));
    }

    private void End(UiHit? hit, Vector2 position)
    {
        _isDown = false;
        var pressed = Target;
        var isClick = _mayClick && pressed != null && (IsClickOn(pressed, hit) || IsClickOn(pressed, HitBeforeSlide(position)));
        var pointerEvent = Event(position);
        ReleaseTarget(position);
        if (isClick)
            UiTargets.Call<IPointerClick>(pressed, PointerEventKind.Click, pointerEvent, listener => listener.OnPointerClick(pointerEvent));
        if (_isDragging)
            UiTargets.Call<IDrag>(_dragged, PointerEventKind.DragEnd, pointerEvent, listener => listener.OnDragEnd(pointerEvent));
        _isDragging = false;
        _dragged = null;
        _pressedGraphic = null;
    }

    private static bool IsClickOn(SceneObject pressed, UiHit? hit) =>
        UiTargets.Nearest<IPointerClick>(hit?.SceneObject, PointerEventKind.Click) == pressed;

    /// <summary>Returns what the pointer would hit if the pressed element had not moved since the press; null if it has moved far.</summary>
    /// <remarks>The edge of a button that slides a little, as a form does when its text field loses the focus, must not miss the click.</remarks>
    private UiHit? HitBeforeSlide(Vector2 position)
    {
        if (!_pressedGraphic.Exists())
            return null;
        var world = _pressedGraphic.Transform.PointToWorld(new Vector3(_pressedPoint, 0));
        var slide = (_camera?.WorldToScreen(world) ?? world).AsVector2() - _pressPosition;
        return slide.Length() < DragThreshold ? InterfaceModule.Current.HitTester.FrontMost(position + slide) : null;
    }

    private void ReleaseTarget(Vector2 position)
    {
        var pointerEvent = Event(position);
        var pressed = Target;
        Target = null;
        UiTargets.Call<IPointerUp>(pressed, PointerEventKind.Up, pointerEvent, listener => listener.OnPointerUp(pointerEvent));
    }

    private PointerEvent Event(Vector2 position) => new()
    {
        Button = button,
        Position = position,
        Pressed = Target,
        Camera = _camera,
    };
}
