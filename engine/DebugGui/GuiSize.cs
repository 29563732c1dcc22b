namespace GameEngine;

/// <summary>The size that a control requests in the automatic layout; 0 fits its content.</summary>
/// <param name="Width">In pixels.</param>
/// <param name="Height">In pixels.</param>
/// <param name="MaxWidth">The maximum width; 0 for no limit.</param>
public readonly record struct GuiSize(float Width = 0, float Height = 0, float MaxWidth = 0)
{
    /// <summary>Returns this size with defaults for its unset dimensions.</summary>
    internal GuiSize Or(float width, float height) =>
        this with { Width = Width > 0 ? Width : width, Height = Height > 0 ? Height : height };
}
