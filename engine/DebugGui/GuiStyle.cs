namespace GameEngine;

/// <summary>The appearance of a control of the immediate-mode GUI.</summary>
public sealed class GuiStyle
{
    public GuiStyle()
    {
    }

    public GuiStyle(GuiStyle original)
    {
        Normal = new GuiStyleState { Background = original.Normal.Background, TextColor = original.Normal.TextColor };
        Pressed = new GuiStyleState { Background = original.Pressed.Background, TextColor = original.Pressed.TextColor };
        Alignment = original.Alignment;
        WordWrap = original.WordWrap;
        Padding = original.Padding;
        FontSize = original.FontSize;
        FixedHeight = original.FixedHeight;
    }

    /// <summary>The appearance while the control is neither pressed nor, in the case of a text field, being edited.</summary>
    public GuiStyleState Normal { get; init; } = new();

    public GuiStyleState Pressed { get; init; } = new();

    public UiAlignment Alignment { get; set; }

    public bool WordWrap { get; set; }

    public UiPadding Padding { get; set; }

    /// <summary>The font size in pixels.</summary>
    public int FontSize { get; set; } = 13;

    /// <summary>The height at which the control is drawn; 0 for the height of its rectangle.</summary>
    public float FixedHeight { get; set; }
}
