using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Dispatches pointer events to UI elements, and tracks the selected object.</summary>
/// <remarks>Only <see cref="Current"/> dispatches. Without a dispatcher the UI does not react.</remarks>
public sealed class UiDispatcher : ScriptComponent
{
    private readonly UiPress[] _presses = [new(0), new(1), new(2)];
    private readonly List<SceneObject> _hovered = [];
    private readonly List<SceneObject> _nowHovered = [];
    private readonly List<SceneObject> _changed = [];
    private SceneObject? _selected;
    private Vector2 _position;

    /// <summary>The earliest enabled dispatcher, or null.</summary>
    public static UiDispatcher? Current
    {
        get
        {
            var all = InterfaceModule.Current.Dispatchers;
            return all.Count > 0 ? all[0] : null;
        }
    }

    /// <summary>The object that the keys go to; a destroyed or hidden one no longer counts.</summary>
    public SceneObject? Selected => _selected is { IsDestroyed: false, ActiveInScene: true } ? _selected : null;

    /// <summary>Whether the selection is changing, during which further requests are ignored.</summary>
    public bool IsSelecting { get; private set; }

    /// <summary>Makes an object the selected one; null: none.</summary>
    public void Select(SceneObject? target)
    {
        if (IsSelecting || target == Selected || target is { IsDestroyed: true })
            return;
        IsSelecting = true;
        var happened = new UiEvent();
        var old = Selected;
        _selected = target;
        UiTargets.Call<ISelect>(old, PointerEventKind.Deselect, happened, taker => taker.OnDeselect(happened));
        UiTargets.Call<ISelect>(target, PointerEventKind.Select, happened, taker => taker.OnSelect(happened));
        IsSelecting = false;
    }

    /// <summary>Whether the pointer is over an interface element or a control of the immediate-mode GUI.</summary>
    public bool IsPointerOver() => _hovered.Count > 0 || Gui.HoldsPointer;

    /// <summary>Whether a touch is over a UI element.</summary>
    public bool IsPointerOver(long touch)
    {
        foreach (var finger in Pointer.Touches)
        {
            if (finger.Id == touch)
                return InterfaceModule.Current.Hits.FrontMost(finger.Position) != null;
        }

        return false;
    }

    /// <summary>Calls the click handlers of an object at once, as a tap with the left button would.</summary>
    public void Click(SceneObject target)
    {
        var click = new PointerEvent { Position = Pointer.Position, Pressed = target };
        UiTargets.Call<IPointerClick>(target, PointerEventKind.Click, click, taker => taker.OnPointerClick(click));
    }

    /// <summary>Takes one frame of input.</summary>
    /// <param name="input">What was latched.</param>
    /// <param name="pressIsTaken">Whether something in front of the UI has consumed this frame's press.</param>
    internal void Follow(InputState input, bool pressIsTaken)
    {
        var hit = InterfaceModule.Current.Hits.FrontMost(input.Position);
        var moved = input.Position - _position;
        _position = input.Position;
        Hover(hit?.SceneObject, input.Position);
        foreach (var press in _presses)
            press.Follow(this, input, hit, moved, pressIsTaken);
        if (input.Wheel != Vector2.Zero)
            Turn(hit, input);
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
        Hover(null, _position);
        foreach (var press in _presses)
            press.Cancel(_position);
    }

    private static void Turn(UiHit? hit, InputState input)
    {
        var target = UiTargets.Nearest<IWheel>(hit?.SceneObject, PointerEventKind.Wheel);
        var happened = new PointerEvent { Position = input.Position, Wheel = input.Wheel };
        UiTargets.Call<IWheel>(target, PointerEventKind.Wheel, happened, taker => taker.OnWheel(happened));
    }

    /// <summary>Updates the hovered objects, which include their parents, and notifies only those that changed.</summary>
    private void Hover(SceneObject? hit, Vector2 position)
    {
        _nowHovered.Clear();
        for (var place = hit?.Transform; place != null; place = place.Parent)
            _nowHovered.Add(place.SceneObject);
        if (_hovered.Count == _nowHovered.Count && (hit == null || _hovered[0] == hit))
            return;
        TellOfHover(new PointerEvent { Position = position, Pressed = _presses[0].Target });
    }

    // A separate method, because its closures would otherwise be allocated in every frame.
    private void TellOfHover(PointerEvent happened)
    {
        foreach (var left in _hovered)
        {
            if (!_nowHovered.Contains(left))
                _changed.Add(left);
        }

        var exits = _changed.Count;
        for (var i = _nowHovered.Count - 1; i >= 0; i--)
        {
            if (!_hovered.Contains(_nowHovered[i]))
                _changed.Add(_nowHovered[i]);
        }

        _hovered.Clear();
        _hovered.AddRange(_nowHovered);
        var changed = _changed.ToArray();
        _changed.Clear();
        for (var i = 0; i < changed.Length; i++)
        {
            if (i < exits)
                UiTargets.Call<IPointerExit>(changed[i], PointerEventKind.Exit, happened, taker => taker.OnPointerExit(happened));
            else
                UiTargets.Call<IPointerEnter>(changed[i], PointerEventKind.Enter, happened, taker => taker.OnPointerEnter(happened));
        }
    }
}
