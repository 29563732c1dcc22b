using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>The state of the mouse, or of the touch that acts as the mouse, in this frame.</summary>
/// <remarks>The buttons are 0 (left), 1 (right) and 2 (middle). Other values are invalid.</remarks>
public static class Pointer
{
    /// <summary>The position in pixels from the lower left corner of the window, which is also the screen space of cameras.</summary>
    public static Vector2 Position => State.Position;

    /// <summary>All current touches, the oldest first.</summary>
    public static IReadOnlyList<Touch> Touches => State.Touches;

    private static InputState State => InputModule.Current.State;

    public static bool WentDown(int button) => State.ButtonsDown[button];

    public static bool IsHeld(int button) => State.ButtonsHeld[button];

    public static bool WentUp(int button) => State.ButtonsUp[button];
}
