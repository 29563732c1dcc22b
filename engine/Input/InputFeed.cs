using System.Numerics;

namespace GameEngine;

/// <summary>Simulates pointer and keyboard input.</summary>
/// <remarks>Simulated events share one queue with those of real devices, and are delivered in order over successive frames.</remarks>
public static class InputFeed
{
    /// <summary>Whether input from real devices is ignored.</summary>
    public static bool Exclusive
    {
        get => InputModule.Current.Exclusive;
        set => InputModule.Current.Exclusive = value;
    }

    public static void Move(Vector2 position) => Add(new InputEvent(InputKind.Move, position));

    public static void Press(int button = 0) => Add(new InputEvent(InputKind.Press, Button: button));

    public static void Release(int button = 0) => Add(new InputEvent(InputKind.Release, Button: button));

    /// <summary>Presses and releases a button at a point.</summary>
    public static void Tap(Vector2 position, int button = 0)
    {
        Move(position);
        Press(button);
        Release(button);
    }

    /// <summary>Presses the left button at one point, moves one step per frame, and releases the button at another point.</summary>
    public static void Drag(Vector2 from, Vector2 to, int steps = 10)
    {
        Move(from);
        Press();
        for (var i = 1; i <= steps; i++)
        {
            Move(Vector2.Lerp(from, to, (float)i / steps));
            Pause();
        }

        Release();
    }

    /// <summary>Delays all following events to the next frame.</summary>
    public static void Pause() => Add(new InputEvent(InputKind.Pause));

    /// <summary>Presses and releases a key, optionally with a modifier held.</summary>
    public static void Key(Key key, Key held = GameEngine.Key.None)
    {
        if (held != GameEngine.Key.None)
            Add(new InputEvent(InputKind.KeyDown, Key: held));
        Add(new InputEvent(InputKind.KeyDown, Key: key));
        Add(new InputEvent(InputKind.KeyUp, Key: key));
        if (held != GameEngine.Key.None)
            Add(new InputEvent(InputKind.KeyUp, Key: held));
    }

    /// <summary>Enters text, as a keyboard or an input method does.</summary>
    public static void Type(string text) => Add(new InputEvent(InputKind.Text, Text: text));

    private static void Add(InputEvent inputEvent) => InputModule.Current.Add(inputEvent);
}
