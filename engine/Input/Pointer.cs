using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>The mouse or the first finger, as it was latched at the start of this frame.</summary>
/// <remarks>Buttons are 0 (left), 1 (right) and 2 (middle); other values are invalid.</remarks>
public static class Pointer
{
    /// <summary>In pixels of the window from the lower left, the same space as the screen points of cameras.</summary>
    public static Vector2 Position => State.Position;

    /// <summary>Turns of the wheel in this frame.</summary>
    public static Vector2 Wheel => State.Wheel;

    /// <summary>All fingers on the screen.</summary>
    public static IReadOnlyList<Touch> Touches => State.Touches;

    private static InputState State => InputModule.Current.State;

    public static bool WentDown(int button) => State.ButtonsDown[button];

    public static bool IsHeld(int button) => State.ButtonsHeld[button];

    public static bool WentUp(int button) => State.ButtonsUp[button];
}
