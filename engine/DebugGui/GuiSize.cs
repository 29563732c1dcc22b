namespace GameEngine;

/// <summary>The size of a control in a column, in pixels. Dimensions of 0 fit the control's content.</summary>
/// <param name="Width">The width, or 0.</param>
/// <param name="Height">The height, or 0.</param>
/// <param name="MaxWidth">The maximum width; 0 for no limit.</param>
public readonly record struct GuiSize(float Width = 0, float Height = 0, float MaxWidth = 0)
{
    /// <summary>Returns this size with defaults for its unset dimensions.</summary>
    internal GuiSize WithDefaults(float width, float height) =>
        this with { Width = Width > 0 ? Width : width, Height = Height > 0 ? Height : height };
}
