using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>What the immediate-mode GUI has painted in this frame.</summary>
internal sealed class GuiCanvas
{
    private static readonly TextCache Texts = new();

    public List<UiVertex> Triangles { get; } = [];

    /// <summary>The room that a text needs with its padding.</summary>
    public static Vector2 Measure(string text, GuiStyle style, float width)
    {
        var room = style.WordWrap && width > 0 ? MathF.Max(1, width - style.Padding.Horizontal) : 0;
        var size = Texts.Measure(text, style.FontSize, room);
        // Whole pixels keep the letters of neighbouring controls equally sharp.
        return new Vector2(MathF.Ceiling(size.X) + style.Padding.Horizontal, MathF.Ceiling(size.Y) + style.Padding.Vertical);
    }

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
        if (text.Length == 0)
            return;
        var padding = style.Padding;
        var room = new Rect(
            area.X + padding.Left,
            Window.Height - area.Top + padding.Bottom,
            area.Width - padding.Horizontal,
            area.Height - padding.Vertical);
        Texts.Add(Triangles, text, style.FontSize, room, style.Alignment, style.WordWrap, look.TextColor * color);
    }
}
