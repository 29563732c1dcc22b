namespace GameEngine;

/// <summary>The room that a control asks of the automatic column; 0: as its content needs.</summary>
/// <param name="Width">In pixels.</param>
/// <param name="Height">In pixels.</param>
/// <param name="MaxWidth">What the width is cut to, 0: no limit.</param>
public readonly record struct GuiSize(float Width = 0, float Height = 0, float MaxWidth = 0)
{
    /// <summary>The same with other values for what was left open.</summary>
    internal GuiSize Or(float width, float height) =>
        this with { Width = Width > 0 ? Width : width, Height = Height > 0 ? Height : height };
}
