using System.Numerics;

namespace GameEngine;

/// <summary>The event that the current immediate-mode GUI pass handles.</summary>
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

    /// <summary>In pixels from the upper left, y down.</summary>
    public Vector2 Pointer { get; }

    public int Button { get; }

    public Key Key { get; }

    /// <summary>What was typed.</summary>
    public string Text { get; }

    /// <summary>Consumes the event, so that later controls do not see it.</summary>
    public void Use()
    {
        if (Type is not (GuiEventType.Layout or GuiEventType.Repaint))
            Type = GuiEventType.Used;
    }
}
