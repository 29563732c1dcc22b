namespace GameEngine;

/// <summary>The appearance of a control in one of its states.</summary>
public sealed class GuiStyleState
{
    /// <summary>The texture that is stretched over the control, or null.</summary>
    public Texture? Background { get; set; }

    public Color TextColor { get; set; } = Color.White;
}
