using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>What the immediate-mode GUI has painted in this frame.</summary>
internal sealed class GuiCanvas
{
    public List<UiVertex> Triangles { get; } = [];

    /// <summary>The room that a text needs with its padding.</summary>
    public static Vector2 Measure(string text, GuiStyle style, float width) =>
        new(text.Length * style.FontSize * 0.5f + style.Padding.Horizontal, style.FontSize * 1.2f + style.Padding.Vertical);

    public void AddTexture(Rect area, Texture? texture, Color color)
    {
        // The GUI counts y from the top, triangles from the bottom.
        var upright = new Rect(area.X, Window.Height - area.Top, area.Width, area.Height);
        Triangles.AddQuad(upright, new Rect(0, 0, 1, 1), color, texture);
    }

    public void AddPlate(Rect area, string text, GuiStyle style, bool pressed, Color color)
    {
        if (style.FixedHeight > 0)
            area.Height = style.FixedHeight;
        var look = pressed ? style.Pressed : style.Normal;
        if (look.Background.Exists())
            AddTexture(area, look.Background, color);
    }
}
