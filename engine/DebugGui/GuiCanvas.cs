using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Collects the triangles of the immediate-mode GUI.</summary>
internal sealed class GuiCanvas
{
    private static readonly TextCache Texts = new();

    public List<UiVertex> Triangles { get; } = [];

    /// <summary>Returns the size of a text with its padding, without wrapping it.</summary>
    public static Vector2 Measure(string text, GuiStyle style)
    {
        var size = Texts.Measure(text, style.FontSize);
        // Round up to whole pixels, so that the texts of all controls are equally sharp.
        return new Vector2(MathF.Ceiling(size.X) + style.Padding.Horizontal, MathF.Ceiling(size.Y) + style.Padding.Vertical);
    }

    public void AddTexture(Rect area, Texture? texture, Color color) =>
        Triangles.AddQuad(Gui.ToScreen(area), new Rect(0, 0, 1, 1), color, texture);

    /// <summary>Adds the background and the text of a control.</summary>
    public void AddBox(Rect area, string text, GuiStyle style, bool pressed, Color color)
    {
        if (style.FixedHeight > 0)
            area.Height = style.FixedHeight;
        var state = pressed ? style.Pressed : style.Normal;
        if (state.Background.Exists())
            AddTexture(area, state.Background, color);
        if (text.Length == 0)
            return;
        var padding = style.Padding;
        var textArea = new Rect(
            area.X + padding.Left,
            Window.Height - area.Top + padding.Bottom,
            area.Width - padding.Horizontal,
            area.Height - padding.Vertical);
        Texts.Add(Triangles, text, style.FontSize, textArea, style.Alignment, style.WordWrap, state.TextColor * color);
    }
}
