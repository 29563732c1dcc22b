using System.Numerics;

namespace GameEngine;

/// <summary>What the present pass of the immediate-mode GUI is about.</summary>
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

    /// <summary>Takes the event away from all controls that are drawn after this.</summary>
    public void Use()
    {
        if (Type is not (GuiEventType.Layout or GuiEventType.Repaint))
            Type = GuiEventType.Used;
    }
}
