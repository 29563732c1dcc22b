namespace GameEngine;

/// <summary>The effect of an event on a control that can be pressed.</summary>
internal enum GuiPress
{
    None,
    Began,
    Moved,

    /// <summary>The press was released outside the control, or after the control had been disabled.</summary>
    Ended,

    /// <summary>The press was released on the control.</summary>
    Clicked,
}
