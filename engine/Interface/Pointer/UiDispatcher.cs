using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Sends pointer events to UI elements, and keeps track of the selected object.</summary>
/// <remarks>Only the <see cref="Current"/> dispatcher is active. Without one, the UI does not react.</remarks>
public sealed class UiDispatcher : ScriptComponent
{
    private readonly UiPress[] _presses = [new(0), new(1), new(2)];
    private readonly List<SceneObject> _hovered = [];
    private readonly List<SceneObject> _newHovered = [];
    private SceneObject? _selected;
    private Vector2 _position;

    /// <summary>The dispatcher that was enabled first, or null.</summary>
    public static UiDispatcher? Current
    {
        get
        {
            var all = InterfaceModule.Current.Dispatchers;
            return all.Count > 0 ? all[0] : null;
        }
    }

    /// <summary>The selected object, which receives key presses; null if there is none, or if it is inactive or destroyed.</summary>
    public SceneObject? Selected => _selected is { IsDestroyed: false, ActiveInScene: true } ? _selected : null;

    /// <summary>Whether the selection is changing. Meanwhile, <see cref="Select"/> does nothing.</summary>
    public bool IsSelecting { get; private set; }

    /// <summary>Selects an object, or nothing if it is null.</summary>
    public void Select(SceneObject? target)
    {
        if (IsSelecting || target == Selected || target is { IsDestroyed: true })
            return;
        IsSelecting = true;
        var selectionEvent = new UiEvent();
        var previous = Selected;
        _selected = target;
        UiTargets.Call<ISelect>(previous, PointerEventKind.Deselect, selectionEvent, listener => listener.OnDeselect(selectionEvent));
        UiTargets.Call<ISelect>(target, PointerEventKind.Select, selectionEvent, listener => listener.OnSelect(selectionEvent));
        IsSelecting = false;
    }

    /// <summary>Whether the pointer is over a UI element or a control of the immediate-mode GUI.</summary>
    public bool IsPointerOver() => _hovered.Count > 0 || Gui.HoldsPointer;

    /// <summary>Whether the touch with an id is over a UI element.</summary>
    public bool IsPointerOver(long touchId)
    {
        foreach (var touch in Pointer.Touches)
        {
            if (touch.Id == touchId)
                return InterfaceModule.Current.HitTester.FrontMost(touch.Position) != null;
        }

        return false;
    }

    /// <summary>Calls the click handlers of an object immediately, as a click with the left button does.</summary>
    public void Click(SceneObject target)
    {
        var click = new PointerEvent { Position = Pointer.Position, Pressed = target };
        UiTargets.Call<IPointerClick>(target, PointerEventKind.Click, click, listener => listener.OnPointerClick(click));
    }

    /// <summary>Processes one frame of input.</summary>
    /// <param name="input">This frame's input.</param>
    /// <param name="pressIsTaken">Whether the immediate-mode GUI, which is in front, has consumed this frame's press.</param>
    internal void Update(InputState input, bool pressIsTaken)
    {
        // The reference would keep a closed screen and its assets in memory.
        if (_selected is { IsDestroyed: true })
            _selected = null;
        var hit = InterfaceModule.Current.HitTester.FrontMost(input.Position);
        var hasMoved = input.Position != _position;
        _position = input.Position;
        UpdateHover(hit?.SceneObject, input.Position);
        foreach (var press in _presses)
            press.Update(this, input, hit, hasMoved, pressIsTaken);
        if (input.Wheel != Vector2.Zero)
            SendWheel(hit, input);
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        InterfaceModule.Current.Dispatchers.Add(this);
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        InterfaceModule.Current.Dispatchers.Remove(this);
        UpdateHover(null, _position);
        foreach (var press in _presses)
            press.Cancel(_position);
    }

    private static void SendWheel(UiHit? hit, InputState input)
    {
        var target = UiTargets.Nearest<IWheel>(hit?.SceneObject, PointerEventKind.Wheel);
        var pointerEvent = new PointerEvent { Position = input.Position, Wheel = input.Wheel };
        UiTargets.Call<IWheel>(target, PointerEventKind.Wheel, pointerEvent, listener => listener.OnWheel(pointerEvent));
    }

    /// <summary>Updates the hovered objects, which are the hit object and all its parents, and notifies those that changed.</summary>
    private void UpdateHover(SceneObject? hit, Vector2 position)
    {
        _newHovered.Clear();
        for (var transform = hit?.Transform; transform != null; transform = transform.Parent)
            _newHovered.Add(transform.SceneObject);
        if (_hovered.Count == _newHovered.Count && (hit == null || _hovered[0] == hit))
            return;
        NotifyHoverChange(new PointerEvent { Position = position, Pressed = _presses[0].Target });
    }

    // A separate method, because its closures would otherwise be allocated in every frame.
    private void NotifyHoverChange(PointerEvent pointerEvent)
    {
        // Listeners may cause further hover changes, which then have a list of their own.
        var changed = new List<SceneObject>();
        foreach (var hovered in _hovered)
        {
            if (!_newHovered.Contains(hovered))
                changed.Add(hovered);
        }

        var exitCount = changed.Count;
        for (var i = _newHovered.Count - 1; i >= 0; i--)
        {
            if (!_hovered.Contains(_newHovered[i]))
                changed.Add(_newHovered[i]);
        }

        _hovered.Clear();
        _hovered.AddRange(_newHovered);
        for (var i = 0; i < changed.Count; i++)
        {
            if (i < exitCount)
                UiTargets.Call<IPointerExit>(changed[i], PointerEventKind.Exit, pointerEvent, listener => listener.OnPointerExit(pointerEvent));
            else
                UiTargets.Call<IPointerEnter>(changed[i], PointerEventKind.Enter, pointerEvent, listener => listener.OnPointerEnter(pointerEvent));
        }
    }
}
