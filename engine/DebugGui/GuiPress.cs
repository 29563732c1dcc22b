namespace GameEngine;

/// <summary>What a pass has done to a control.</summary>
internal enum GuiPress
{
    None,
    Began,
    Moved,

    /// <summary>Let go elsewhere.</summary>
    Ended,

    /// <summary>Let go on the control.</summary>
    Clicked,
}
