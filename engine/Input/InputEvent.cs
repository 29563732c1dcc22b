using System.Numerics;

namespace GameEngine;

/// <summary>A single user input, which came from a device or from <see cref="InputFeed"/>.</summary>
/// <param name="Position">The position of the mouse or touch in pixels from the lower left, or the wheel's movement in notches. Other events have none.</param>
/// <param name="Text">The text that is entered or being composed. The event of a pressed key contains its character only if no text event follows.</param>
/// <param name="Touch">The id of the touch.</param>
/// <param name="Modifiers">The modifier keys that were held when a key was pressed. They may have been released by the time the event is handled.</param>
internal readonly record struct InputEvent(
    InputKind Kind, Vector2 Position = default, int Button = 0, Key Key = Key.None, string Text = "", long Touch = 0,
    KeyModifiers Modifiers = KeyModifiers.None);
