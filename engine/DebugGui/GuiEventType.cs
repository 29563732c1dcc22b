namespace GameEngine;

/// <summary>What a pass of the immediate-mode GUI is for.</summary>
public enum GuiEventType
{
    /// <summary>Controls only say how large they want to be.</summary>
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
