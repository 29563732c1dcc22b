/*
 * Gives each kind of control a style of its own, created with the skin; all but the label's go
 * through one helper that turns two colours into backgrounds. The properties have no setters but
 * the styles can be changed, so a change reaches whatever shares this skin.
 */
namespace GameEngine;

/// <summary>The default styles of all controls.</summary>
public sealed class GuiSkin
{
    /// <summary>
    /// Has no background in either state, so only text shows.
    /// </summary>
    public GuiStyle Label { get; } = new();

    public GuiStyle Button { get; } = BoxStyle(new Color(0.25f, 0.3f, 0.4f, 0.85f), new Color(0.15f, 0.2f, 0.3f, 0.95f), UiAlignment.MiddleCentre);

    /// <summary>
    /// Both states use the same colour, so pressing does not change the look.
    /// </summary>
    public GuiStyle Box { get; } = BoxStyle(new Color(0, 0, 0, 0.5f), new Color(0, 0, 0, 0.5f), UiAlignment.UpperCentre);

    public GuiStyle TextField { get; } = BoxStyle(new Color(0, 0, 0, 0.6f), new Color(0.1f, 0.1f, 0.2f, 0.8f), UiAlignment.MiddleLeft);

    /// <summary>The style of a slider's track.</summary>
    public GuiStyle HorizontalSlider { get; } = BoxStyle(new Color(0, 0, 0, 0.5f), new Color(0, 0, 0, 0.5f), UiAlignment.MiddleCentre);

    public GuiStyle HorizontalSliderThumb { get; } = BoxStyle(new Color(0.8f, 0.85f, 0.95f), new Color(1, 1, 1), UiAlignment.MiddleCentre);

    /// <summary>
    /// Text colour, font size and word wrap keep the defaults of the style classes.
    /// </summary>
    private static GuiStyle BoxStyle(Color normal, Color pressed, UiAlignment alignment) => new()
    {
        Normal = new GuiStyleState { Background = SolidTexture(normal) },
        Pressed = new GuiStyleState { Background = SolidTexture(pressed) },
        Alignment = alignment,
        Padding = new UiPadding(6, 6, 3, 3),
    };

    /// <summary>
    /// One pixel is enough, because backgrounds are stretched over the control.
    /// </summary>
    private static Texture SolidTexture(Color color)
    {
        var texture = new Texture(1, 1, "Gui");
        texture.SetPixel(0, 0, color);
        texture.Apply();
        return texture;
    }
}
