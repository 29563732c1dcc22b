namespace GameEngine;

/// <summary>The types of <see cref="GuiEvent"/>s.</summary>
public enum GuiEventType
{
    /// <summary>Controls report their sizes.</summary>
    Layout,

    /// <summary>Controls draw themselves.</summary>
    Repaint,

    MouseDown,
    MouseDrag,
    MouseUp,
    KeyDown,

    /// <summary>A control has already consumed the event.</summary>
    Used,
}
