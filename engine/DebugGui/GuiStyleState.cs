namespace GameEngine;

/// <summary>How a control looks in one state.</summary>
public sealed class GuiStyleState
{
    /// <summary>Stretched behind the text; null: none.</summary>
    public Texture? Background { get; set; }

    public Color TextColor { get; set; } = Color.White;
}
