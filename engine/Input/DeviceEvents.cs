using System;
using System.Collections.Generic;
using System.Numerics;
using System.Text;
using SDL;
using static SDL.SDL3;

namespace GameEngine;

/// <summary>Converts window events to input events, with positions from the lower left and named keys.</summary>
internal static unsafe class DeviceEvents
{
    private static readonly Dictionary<SDL_Scancode, Key> Keys = MapKeys();

    public static InputEvent? Translate(in SDL_Event received)
    {
        switch (received.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when !IsTouch(received.motion.which):
                return new InputEvent(InputKind.Move, InPixels(received.motion.windowID, received.motion.x, received.motion.y));
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when !IsTouch(received.button.which) && ButtonOf(received.button.button) is { } button:
                return new InputEvent(InputKind.Press, Button: button);
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when !IsTouch(received.button.which) && ButtonOf(received.button.button) is { } button:
                return new InputEvent(InputKind.Release, Button: button);
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                return new InputEvent(InputKind.Wheel, new Vector2(received.wheel.x, received.wheel.y));
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                return Finger(InputKind.TouchBegin, received.tfinger);
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                return Finger(InputKind.TouchMove, received.tfinger);
            case SDL_EventType.SDL_EVENT_FINGER_UP:
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                return Finger(InputKind.TouchEnd, received.tfinger);
            case SDL_EventType.SDL_EVENT_KEY_DOWN when Keys.TryGetValue(received.key.scancode, out var key):
                return new InputEvent(received.key.repeat ? InputKind.KeyRepeat : InputKind.KeyDown, Key: key, Text: TextOf(received.key));
            case SDL_EventType.SDL_EVENT_KEY_UP when Keys.TryGetValue(received.key.scancode, out var key):
                return new InputEvent(InputKind.KeyUp, Key: key);
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                return new InputEvent(InputKind.Text, Text: received.text.GetText() ?? "");
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                return new InputEvent(InputKind.Composition, Text: received.edit.GetText() ?? "");
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                return new InputEvent(InputKind.FocusLost);
            default:
                return null;
        }
    }

    /// <summary>Returns the character of a key for which the system sends no text, because no field had the focus when it was struck.</summary>
    private static string TextOf(in SDL_KeyboardEvent struck)
    {
        const SDL_Keymod Commands = SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_ALT | SDL_Keymod.SDL_KMOD_GUI;
        if ((struck.mod & Commands) != 0 || SDL_TextInputActive(SDL_GetWindowFromID(struck.windowID)))
            return "";
        var character = (uint)SDL_GetKeyFromScancode(struck.scancode, struck.mod, false);
        return Rune.TryCreate(character, out var rune) && !Rune.IsControl(rune) ? rune.ToString() : "";
    }

    private static bool IsTouch(SDL_MouseID mouse) => mouse == SDL_TOUCH_MOUSEID;

    private static int? ButtonOf(byte button) => button switch { 1 => 0, 3 => 1, 2 => 2, _ => null };

    private static Vector2 InPixels(SDL_WindowID window, float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(SDL_GetWindowFromID(window));
        return FromTop(new Vector2(x, y) * (density > 0 ? density : 1));
    }

    private static InputEvent Finger(InputKind kind, in SDL_TouchFingerEvent finger) => new(
        kind, FromTop(new Vector2(finger.x * Window.Width, finger.y * Window.Height)), Touch: (long)finger.fingerID);

    private static Vector2 FromTop(Vector2 point) => new(point.X, Window.Height - point.Y);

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
        // All others have the same names on both sides.
        foreach (var key in Enum.GetValues<Key>())
        {
            var name = "SDL_SCANCODE_" + key.ToString().Replace("Digit", "", StringComparison.Ordinal);
            if (Enum.TryParse<SDL_Scancode>(name, ignoreCase: true, out var code))
                keys.TryAdd(code, key);
        }

        return keys;
    }
}
