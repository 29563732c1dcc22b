using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>The state of the pointer and the keyboard in this frame.</summary>
internal sealed class InputState
{
    private const int ButtonCount = 3;

    /// <summary>The keys that were released in this frame, so that each changes only once in it.</summary>
    private readonly HashSet<Key> _keysUp = [];

    private bool _positionIsFixed;

    /// <summary>The id of the touch that also acts as the left mouse button; null if there is none.</summary>
    private long? _pointerTouch;

    public Vector2 Position { get; private set; }

    public Vector2 Wheel { get; private set; }

    public bool[] ButtonsDown { get; } = new bool[ButtonCount];

    public bool[] ButtonsHeld { get; } = new bool[ButtonCount];

    public bool[] ButtonsUp { get; } = new bool[ButtonCount];

    /// <summary>The buttons that were released because the window lost the focus or the system took over the touch, which must not cause a click.</summary>
    public bool[] ButtonsLost { get; } = new bool[ButtonCount];

    public List<Touch> Touches { get; } = [];

    public HashSet<Key> KeysDown { get; } = [];

    public HashSet<Key> KeysHeld { get; } = [];

    /// <summary>The events that were applied in this frame, in order.</summary>
    public List<InputEvent> Events { get; } = [];

    private KeyModifiers Modifiers
    {
        get
        {
            var modifiers = IsHeld(Key.LeftShift, Key.RightShift) ? KeyModifiers.Shift : KeyModifiers.None;

            // On some systems the right Alt key also reports Control while it types letters.
            var isCommand = IsHeld(Key.LeftControl, Key.RightControl) || IsHeld(Key.LeftCommand, Key.RightCommand);
            return isCommand && !KeysHeld.Contains(Key.RightAlt) ? modifiers | KeyModifiers.Command : modifiers;
        }
    }

    public void BeginFrame()
    {
        _positionIsFixed = false;
        Wheel = Vector2.Zero;
        Array.Clear(ButtonsDown);
        Array.Clear(ButtonsUp);
        Array.Clear(ButtonsLost);
        KeysDown.Clear();
        _keysUp.Clear();
        Events.Clear();
        for (var i = 0; i < Touches.Count; i++)
            Touches[i] = Touches[i] with { HasJustBegun = false };
    }

    /// <summary>Applies an event to this frame, or returns false if it must wait for the next one.</summary>
    /// <remarks>
    /// Each button and key changes at most once per frame, so that code that polls them misses nothing. After a button change, the
    /// pointer keeps its position until the end of the frame.
    /// </remarks>
    public bool TryApply(in InputEvent inputEvent)
    {
        if (!CanApply(inputEvent))
            return false;
        Apply(inputEvent);
        Events.Add(inputEvent.Kind is InputKind.KeyDown or InputKind.KeyRepeat ? inputEvent with { Modifiers = Modifiers } : inputEvent);
        return true;
    }

    private bool IsHeld(Key left, Key right) => KeysHeld.Contains(left) || KeysHeld.Contains(right);

    private bool CanApply(in InputEvent inputEvent) => inputEvent.Kind switch
    {
        InputKind.Move or InputKind.TouchMove => !_positionIsFixed,
        InputKind.Press or InputKind.Release => !ButtonsDown[inputEvent.Button] && !ButtonsUp[inputEvent.Button],
        InputKind.TouchBegin => !ButtonsDown[0] && !ButtonsUp[0],
        InputKind.TouchEnd or InputKind.TouchCancel => !_positionIsFixed,
        InputKind.KeyDown or InputKind.KeyUp => !KeysDown.Contains(inputEvent.Key) && !_keysUp.Contains(inputEvent.Key),
        _ => true,
    };

    private void Apply(in InputEvent inputEvent)
    {
        switch (inputEvent.Kind)
        {
            case InputKind.Move:
                Position = inputEvent.Position;
                break;
            case InputKind.Press:
                Press(inputEvent.Button);
                break;
            case InputKind.Release:
                Release(inputEvent.Button);
                break;
            case InputKind.Wheel:
                Wheel += inputEvent.Position;
                break;
            case InputKind.TouchBegin:
                BeginTouch(inputEvent);
                break;
            case InputKind.TouchMove:
                MoveTouch(inputEvent);
                break;
            case InputKind.TouchEnd:
                EndTouch(inputEvent);
                break;
            case InputKind.TouchCancel:
                ButtonsLost[0] = inputEvent.Touch == _pointerTouch;
                EndTouch(inputEvent);
                break;
            case InputKind.KeyDown:
                if (KeysHeld.Add(inputEvent.Key))
                    KeysDown.Add(inputEvent.Key);
                break;
            case InputKind.KeyUp:
                if (KeysHeld.Remove(inputEvent.Key))
                    _keysUp.Add(inputEvent.Key);
                break;
            case InputKind.FocusLost:
                ReleaseAll();
                break;
        }
    }

    private void Press(int button)
    {
        if (ButtonsHeld[button])
            return;
        ButtonsHeld[button] = true;
        ButtonsDown[button] = true;
        _positionIsFixed = true;
    }

    private void Release(int button)
    {
        if (!ButtonsHeld[button])
            return;
        ButtonsHeld[button] = false;
        ButtonsUp[button] = true;
        _positionIsFixed = true;
    }

    // A second finger does not act as the mouse. Once the first is lifted, the next new touch does.
    private void BeginTouch(in InputEvent inputEvent)
    {
        Touches.Add(new Touch(inputEvent.Touch, inputEvent.Position, true));
        if (_pointerTouch != null)
            return;
        _pointerTouch = inputEvent.Touch;
        Position = inputEvent.Position;
        Press(0);
    }

    private void MoveTouch(in InputEvent inputEvent)
    {
        var index = IndexOfTouch(inputEvent.Touch);
        if (index < 0)
            return;
        Touches[index] = Touches[index] with { Position = inputEvent.Position };
        if (inputEvent.Touch == _pointerTouch)
            Position = inputEvent.Position;
    }

    private void EndTouch(in InputEvent inputEvent)
    {
        var index = IndexOfTouch(inputEvent.Touch);
        if (index < 0)
            return;
        Touches.RemoveAt(index);
        if (inputEvent.Touch != _pointerTouch)
            return;
        _pointerTouch = null;
        Release(0);
    }

    private int IndexOfTouch(long id)
    {
        for (var i = 0; i < Touches.Count; i++)
        {
            if (Touches[i].Id == id)
                return i;
        }

        return -1;
    }

    private void ReleaseAll()
    {
        for (var button = 0; button < ButtonCount; button++)
        {
            ButtonsLost[button] |= ButtonsHeld[button];
            Release(button);
            ButtonsDown[button] = false;
        }

        _keysUp.UnionWith(KeysHeld);
        KeysHeld.Clear();
        KeysDown.Clear();
        Touches.Clear();
        _pointerTouch = null;
    }
}
