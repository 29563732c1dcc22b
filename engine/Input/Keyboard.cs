namespace GameEngine;

/// <summary>The keys, as they were latched at the start of this frame.</summary>
public static class Keyboard
{
    private static InputState State => InputModule.Current.State;

    /// <summary>Whether the key went down in this frame; a key that repeats went down once.</summary>
    public static bool WentDown(Key key) => State.KeysDown.Contains(key);

    public static bool IsHeld(Key key) => State.KeysHeld.Contains(key);
}
