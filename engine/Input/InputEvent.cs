using System.Numerics;

namespace GameEngine;

/// <summary>One thing that the user did, from a device or injected.</summary>
internal readonly record struct InputEvent(
    InputKind Kind, Vector2 Position = default, int Button = 0, Key Key = Key.None, string Text = "", long Touch = 0);
