namespace GameEngine;

/// <summary>The state of the keyboard in this frame.</summary>
public static class Keyboard
{
    private static InputState State => InputModule.Current.State;

    /// <summary>Whether a key was pressed in this frame. Key repeats do not count.</summary>
    public static bool WentDown(Key key) => State.KeysDown.Contains(key);

    public static bool IsHeld(Key key) => State.KeysHeld.Contains(key);
}
