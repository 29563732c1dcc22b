using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Collects what the immediate-mode GUI paints, and converts it to triangles when the frame is drawn.</summary>
internal sealed class GuiCanvas
{
    private static readonly TextCache Texts = new();

    private readonly List<UiVertex> _triangles = [];

    /// <summary>The boxes that have been painted in this frame, from back to front.</summary>
    public List<GuiBox> Boxes { get; } = [];

    /// <summary>Returns the size of a text with its padding, without wrapping it.</summary>
    public static Vector2 Measure(string text, GuiStyle style)
    {
        var size = Texts.Measure(text, style.FontSize);
        // Round up to whole pixels, so that the texts of all controls are equally sharp.
        return new Vector2(MathF.Ceiling(size.X) + style.Padding.Horizontal, MathF.Ceiling(size.Y) + style.Padding.Vertical);
    }

    public void AddTexture(Rect area, Texture texture, Color color) => Boxes.Add(new GuiBox(area, texture, color));

    /// <summary>Adds the background and the text of a control.</summary>
    public void AddBox(Rect area, string text, GuiStyle style, bool pressed, Color color)
    {
        if (style.FixedHeight > 0)
            area.Height = style.FixedHeight;
        var state = pressed ? style.Pressed : style.Normal;
        var padding = style.Padding;
        var room = new Vector2(area.Width - padding.Horizontal, area.Height - padding.Vertical);
        Boxes.Add(new GuiBox(area, state.Background, color)
        {
            Text = text.Length > 0 ? new PlainText(text, style.FontSize, room, style.Alignment, style.WordWrap) : null,
            TextPosition = new Vector2(area.X + padding.Left, Window.Height - area.Top + padding.Bottom),
            TextColor = state.TextColor * color,
        });
    }

    /// <summary>Returns the triangles of all boxes in window pixels. The list is valid until the next call.</summary>
    public List<UiVertex> ToTriangles()
    {
        _triangles.Clear();
        foreach (var box in Boxes)
        {
            if (box.Background.Exists())
                _triangles.AddQuad(Gui.ToScreen(box.Area), new Rect(0, 0, 1, 1), box.Color, box.Background);
            if (box.Text is { } text)
                Texts.Add(_triangles, text, box.TextPosition, box.TextColor);
        }

        return _triangles;
    }
}
