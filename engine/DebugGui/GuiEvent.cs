using System.Numerics;

namespace GameEngine;

/// <summary>An event of the immediate-mode GUI. Each pass over the controls handles one.</summary>
public sealed class GuiEvent
{
    internal GuiEvent(GuiEventType type, Vector2 pointer, int button = 0, Key key = Key.None, string text = "")
    {
        Type = type;
        Pointer = pointer;
        Button = button;
        Key = key;
        Text = text;
    }

    public GuiEventType Type { get; private set; }

    /// <summary>The pointer's position in pixels from the upper left corner of the window.</summary>
    public Vector2 Pointer { get; }

    public int Button { get; }

    public Key Key { get; }

    /// <summary>The entered text, if there is any.</summary>
    public string Text { get; }

    /// <summary>Consumes the event, so that later controls do not see it.</summary>
    public void Use()
    {
        if (Type is not (GuiEventType.Layout or GuiEventType.Repaint))
            Type = GuiEventType.Used;
    }
}
