using System.Numerics;

namespace GameEngine;

/// <summary>One thing that the user did, from a device or injected.</summary>
/// <param name="Text">
/// What was typed. A key has text only if it was struck before the system sent text, such as right after the click into a field.
/// </param>
/// <param name="Modifiers">What was held when a key went down, which may be up again when the event is handled.</param>
internal readonly record struct InputEvent(
    InputKind Kind, Vector2 Position = default, int Button = 0, Key Key = Key.None, string Text = "", long Touch = 0,
    KeyModifiers Modifiers = KeyModifiers.None);
