namespace GameEngine;

/// <summary>What a pass has done to a control.</summary>
internal enum GuiPress
{
    None,
    Began,
    Moved,

    /// <summary>Released outside the control.</summary>
    Ended,

    /// <summary>Released on the control.</summary>
    Clicked,
}
