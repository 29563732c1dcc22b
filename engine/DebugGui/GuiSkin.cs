namespace GameEngine;

/// <summary>The styles that controls have when their caller gives none.</summary>
public sealed class GuiSkin
{
    public GuiStyle Label { get; } = new();

    public GuiStyle Button { get; } = Plate(new Color(0.25f, 0.3f, 0.4f, 0.85f), new Color(0.15f, 0.2f, 0.3f, 0.95f), UiAlignment.MiddleCentre);

    public GuiStyle Box { get; } = Plate(new Color(0, 0, 0, 0.5f), new Color(0, 0, 0, 0.5f), UiAlignment.UpperCentre);

    public GuiStyle TextField { get; } = Plate(new Color(0, 0, 0, 0.6f), new Color(0.1f, 0.1f, 0.2f, 0.8f), UiAlignment.MiddleLeft);

    /// <summary>The groove of a slider.</summary>
    public GuiStyle HorizontalSlider { get; } = Plate(new Color(0, 0, 0, 0.5f), new Color(0, 0, 0, 0.5f), UiAlignment.MiddleCentre);

    public GuiStyle HorizontalSliderThumb { get; } = Plate(new Color(0.8f, 0.85f, 0.95f), new Color(1, 1, 1), UiAlignment.MiddleCentre);

    private static GuiStyle Plate(Color normal, Color pressed, UiAlignment alignment) => new()
    {
        Normal = new GuiStyleState { Background = Plain(normal) },
        Pressed = new GuiStyleState { Background = Plain(pressed) },
        Alignment = alignment,
        Padding = new UiPadding(6, 6, 3, 3),
    };

    private static Texture Plain(Color color)
    {
        var texture = new Texture(1, 1, "Gui");
        texture.SetPixel(0, 0, color);
        texture.Apply();
        return texture;
    }
}
