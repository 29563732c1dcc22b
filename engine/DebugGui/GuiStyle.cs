namespace GameEngine;

/// <summary>How controls of the immediate-mode GUI look.</summary>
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

    /// <summary>The look when idle.</summary>
    public GuiStyleState Normal { get; init; } = new();

    public GuiStyleState Pressed { get; init; } = new();

    public UiAlignment Alignment { get; set; }

    public bool WordWrap { get; set; }

    public UiPadding Padding { get; set; }

    /// <summary>In pixels.</summary>
    public int FontSize { get; set; } = 13;

    /// <summary>0: as high as the rectangle.</summary>
    public float FixedHeight { get; set; }
}
