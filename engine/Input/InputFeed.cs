using System.Numerics;

namespace GameEngine;

/// <summary>Moves pointer and keys from code, on the road that a real finger takes.</summary>
/// <remarks>Everything waits in one queue with the devices' own events and arrives frame by frame, in order.</remarks>
public static class InputFeed
{
    /// <summary>Whether real devices are shut out.</summary>
    public static bool Exclusive
    {
        get => InputModule.Current.Exclusive;
        set => InputModule.Current.Exclusive = value;
    }

    public static void Move(Vector2 position) => Add(new InputEvent(InputKind.Move, position));

    public static void Press(int button = 0) => Add(new InputEvent(InputKind.Press, Button: button));

    public static void Release(int button = 0) => Add(new InputEvent(InputKind.Release, Button: button));

    /// <summary>Presses and lets go at a point.</summary>
    public static void Tap(Vector2 position, int button = 0)
    {
        Move(position);
        Press(button);
        Release(button);
    }

    /// <summary>Presses at one point and lets go at another, one step a frame in between.</summary>
    public static void Drag(Vector2 from, Vector2 to, int steps = 10)
    {
        Move(from);
        Press();
        for (var i = 1; i <= steps; i++)
        {
            Move(Vector2.Lerp(from, to, (float)i / steps));
            Add(new InputEvent(InputKind.Pause));
        }

        Release();
    }

    public static void Wheel(Vector2 turns) => Add(new InputEvent(InputKind.Wheel, turns));

    /// <summary>Strikes a key, perhaps while another one is held.</summary>
    public static void Key(Key key, Key held = GameEngine.Key.None)
    {
        if (held != GameEngine.Key.None)
            Add(new InputEvent(InputKind.KeyDown, Key: held));
        Add(new InputEvent(InputKind.KeyDown, Key: key));
        Add(new InputEvent(InputKind.KeyUp, Key: key));
        if (held != GameEngine.Key.None)
            Add(new InputEvent(InputKind.KeyUp, Key: held));
    }

    /// <summary>Enters text as a keyboard or an input method does.</summary>
    public static void Type(string text) => Add(new InputEvent(InputKind.Text, Text: text));

    private static void Add(InputEvent happened) => InputModule.Current.Add(happened);
}
