/*
 * Turns a single SDL event into the engine's InputEvent, or into null when the engine has no use
 * for it. InputModule passes each device event to Translate, unless real devices are ignored, and
 * queues the result for InputState. Translate chooses by event type and leaves keys, characters,
 * buttons and coordinates to the helpers below it. Mouse and touch positions arrive in different
 * units, but both leave in pixels from the lower left corner.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using System.Text;
using SDL;
using static SDL.SDL3;

namespace GameEngine;

/// <summary>Converts SDL events to input events.</summary>
internal static unsafe class DeviceEvents
{
    /// <summary>
    /// Built once and only read afterwards. Scancodes stand for places on the keyboard, so a key
    /// here does not depend on the layout, while the character from TextOf does.
    /// </summary>
    private static readonly Dictionary<SDL_Scancode, Key> Keys = MapKeys();

    /// <summary>Returns the input event for an SDL event, or null if there is none, as for the mouse events that SDL makes from touches.</summary>
    public static InputEvent? Translate(in SDL_Event sdlEvent)
    {
        // A case whose guard fails ends in the default branch, so mouse button 4 or a key without
        // an entry in the table gives null. Mouse events made from touches must be dropped because
        // the finger events already report them, and InputState lets a touch act as the left
        // button.
        switch (sdlEvent.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when !IsTouch(sdlEvent.motion.which):
                return new InputEvent(InputKind.Move, ToPixels(sdlEvent.motion.windowID, sdlEvent.motion.x, sdlEvent.motion.y));
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when !IsTouch(sdlEvent.button.which) && ButtonOf(sdlEvent.button.button) is { } button:
                return new InputEvent(InputKind.Press, Button: button);
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when !IsTouch(sdlEvent.button.which) && ButtonOf(sdlEvent.button.button) is { } button:
                return new InputEvent(InputKind.Release, Button: button);
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                return new InputEvent(InputKind.Wheel, new Vector2(sdlEvent.wheel.x, sdlEvent.wheel.y));
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                return TouchEvent(InputKind.TouchBegin, sdlEvent.tfinger);
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                return TouchEvent(InputKind.TouchMove, sdlEvent.tfinger);
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                return TouchEvent(InputKind.TouchEnd, sdlEvent.tfinger);
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                return TouchEvent(InputKind.TouchCancel, sdlEvent.tfinger);
            case SDL_EventType.SDL_EVENT_KEY_DOWN when Keys.TryGetValue(sdlEvent.key.scancode, out var key):
                // Repeats need their own kind: InputState applies them at once, but holds back a
                // second KeyDown of the same key until the next frame.
                return new InputEvent(sdlEvent.key.repeat ? InputKind.KeyRepeat : InputKind.KeyDown, Key: key, Text: TextOf(sdlEvent.key));
            case SDL_EventType.SDL_EVENT_KEY_UP when Keys.TryGetValue(sdlEvent.key.scancode, out var key):
                return new InputEvent(InputKind.KeyUp, Key: key);
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                return new InputEvent(InputKind.Text, Text: sdlEvent.text.GetText() ?? "");
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                return new InputEvent(InputKind.Composition, Text: sdlEvent.edit.GetText() ?? "");
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                return new InputEvent(InputKind.FocusLost);
            default:
                return null;
        }
    }

    /// <summary>Returns the character of a key, but only if SDL sends no text for it, because no text field had the focus yet.</summary>
    private static string TextOf(in SDL_KeyboardEvent keyEvent)
    {
        // Shift is not among these, since it only selects another character, such as "A" instead
        // of "a".
        const SDL_Keymod Commands = SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_ALT | SDL_Keymod.SDL_KMOD_GUI;
        // While text input is active, SDL reports the character in a text event, so returning it
        // here too would enter it twice.
        if ((keyEvent.mod & Commands) != 0 || SDL_TextInputActive(SDL_GetWindowFromID(keyEvent.windowID)))
            return "";
        var character = (uint)SDL_GetKeyFromScancode(keyEvent.scancode, keyEvent.mod, false);
        // Keys such as F1 have codes beyond the Unicode range, so no rune is created. Enter, Tab
        // and Backspace give control characters, which are left out as well.
        return Rune.TryCreate(character, out var rune) && !Rune.IsControl(rune) ? rune.ToString() : "";
    }

    private static bool IsTouch(SDL_MouseID mouse) => mouse == SDL_TOUCH_MOUSEID;

    /// <summary>Converts SDL's button numbers (left, middle, right) to the engine's (left, right, middle).</summary>
    private static int? ButtonOf(byte button) => button switch
    {
        1 => 0,
        2 => 2,
        3 => 1,
        _ => null,
    };

    private static Vector2 ToPixels(SDL_WindowID window, float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(SDL_GetWindowFromID(window));
        // The scale comes first because FlipY subtracts from a height in pixels. With a density of
        // 2 and a height of 1200, (100, 50) becomes (200, 1100). SDL returns a density of 0 on
        // failure, and the position then stays unscaled.
        return FlipY(new Vector2(x, y) * (density > 0 ? density : 1));
    }

    /// <summary>
    /// SDL gives finger positions as fractions of the window, so they need its size and not the
    /// density. In a window of 800 by 600, (0.25, 0.25) becomes (200, 450).
    /// </summary>
    private static InputEvent TouchEvent(InputKind kind, in SDL_TouchFingerEvent finger) => new(
        kind, FlipY(new Vector2(finger.x * Window.Width, finger.y * Window.Height)), Touch: (long)finger.fingerID);

    /// <summary>Converts a position from the upper left corner of the window to one from the lower left.</summary>
    private static Vector2 FlipY(Vector2 point) => new(point.X, Window.Height - point.Y);

    private static Dictionary<SDL_Scancode, Key> MapKeys()
    {
        var keys = new Dictionary<SDL_Scancode, Key>
        {
            [SDL_Scancode.SDL_SCANCODE_KP_ENTER] = Key.KeypadEnter,
            [SDL_Scancode.SDL_SCANCODE_GRAVE] = Key.BackQuote,
            [SDL_Scancode.SDL_SCANCODE_APOSTROPHE] = Key.Quote,
            [SDL_Scancode.SDL_SCANCODE_LSHIFT] = Key.LeftShift,
            [SDL_Scancode.SDL_SCANCODE_RSHIFT] = Key.RightShift,
            [SDL_Scancode.SDL_SCANCODE_LCTRL] = Key.LeftControl,
            [SDL_Scancode.SDL_SCANCODE_RCTRL] = Key.RightControl,
            [SDL_Scancode.SDL_SCANCODE_LALT] = Key.LeftAlt,
            [SDL_Scancode.SDL_SCANCODE_RALT] = Key.RightAlt,
            [SDL_Scancode.SDL_SCANCODE_LGUI] = Key.LeftCommand,
            [SDL_Scancode.SDL_SCANCODE_RGUI] = Key.RightCommand,
        };
        // All other keys have the same names in SDL.
        foreach (var key in Enum.GetValues<Key>())
        {
            // Digit1, for example, becomes SDL_SCANCODE_1.
            var name = "SDL_SCANCODE_" + key.ToString().Replace("Digit", "", StringComparison.Ordinal);
            // A key whose name SDL doesn't know is skipped, and TryAdd keeps the entries listed
            // above if a code is already taken.
            if (Enum.TryParse<SDL_Scancode>(name, ignoreCase: true, out var code))
                keys.TryAdd(code, key);
        }

        return keys;
    }
}
