using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Immediate-mode GUI for development: each call draws a control and says in the same call what the user did to it.</summary>
/// <remarks>
/// To be called in <c>PaintGui</c> hooks only. The origin is the upper left corner of the window, y runs down, units are
/// pixels. Controls without a rectangle stand one below the other in a column, one column for each component.
/// </remarks>
public static class Gui
{
    /// <summary>Pixels between two controls of the column.</summary>
    public const float ColumnGap = 4;

    private const float ThumbWidth = 14;

    /// <summary>The event that this pass handles.</summary>
    public static GuiEvent Event => Painter.Event;

    /// <summary>Whether subsequent controls are interactive; otherwise they are dimmed.</summary>
    public static bool Enabled { get; set; } = true;

    /// <summary>Multiplies all that is drawn from now on.</summary>
    public static Color Color { get; set; } = Color.White;

    public static GuiSkin Skin { get; set; } = new();

    /// <summary>Whether a control has captured the pointer or is under it.</summary>
    public static bool HoldsPointer => Painter.HoldsPointer;

    private static GuiModule Painter => GuiModule.Current;

    /// <summary>Reserves the next rectangle in the column. It is empty during layout, and for controls that the layout pass did not see.</summary>
    public static Rect Reserve(GuiSize size) => Painter.Column.Next(size);

    public static void Label(Rect area, string text, GuiStyle? style = null) => Draw(area, text, style ?? Skin.Label, false);

    public static void Label(string text, GuiStyle? style = null, GuiSize size = default) =>
        Label(Reserve(Fitted(text, style ?? Skin.Label, size)), text, style);

    public static void Box(Rect area, string text, GuiStyle? style = null)
    {
        Painter.NotePointer(area);
        Draw(area, text, style ?? Skin.Box, false);
    }

    public static void Box(string text, GuiStyle? style = null, GuiSize size = default) =>
        Box(Reserve(Fitted(text, style ?? Skin.Box, size)), text, style);

    /// <summary>A button; true in the pass in which it is clicked.</summary>
    public static bool Button(Rect area, string text, GuiStyle? style = null)
    {
        var control = Painter.NextControl();
        var clicked = Painter.HandlePress(control, area) == GuiPress.Clicked;
        Draw(area, text, style ?? Skin.Button, Painter.Held == control);
        return clicked;
    }

    public static bool Button(string text, GuiStyle? style = null, GuiSize size = default) =>
        Button(Reserve(Fitted(text, style ?? Skin.Button, size)), text, style);

    /// <summary>Draws a text field, and returns its text after this pass.</summary>
    public static string TextField(Rect area, string text, GuiStyle? style = null)
    {
        style ??= Skin.TextField;
        var control = Painter.NextControl();
        if (Painter.HandlePress(control, area) == GuiPress.Began)
            Painter.Focus(control, text);
        if (!Painter.HasFocus(control, area))
        {
            Draw(area, text, style, false);
            return text;
        }

        var edited = Painter.Typing.Update(text);
        Draw(area, Painter.Typing.Shown, style, true);
        return edited;
    }

    public static string TextField(string text, GuiStyle? style = null, GuiSize size = default) =>
        TextField(Reserve(Fitted(text, style ?? Skin.TextField, size)), text, style);

    /// <summary>Draws a slider, and returns its value after this pass.</summary>
    public static float HorizontalSlider(Rect area, float value, float min, float max, GuiStyle? groove = null, GuiStyle? thumb = null)
    {
        var control = Painter.NextControl();
        var press = Painter.HandlePress(control, area);
        var room = area.Width - ThumbWidth;
        if (press is GuiPress.Began or GuiPress.Moved && room > 0)
            value = float.Lerp(min, max, Math.Clamp((Event.Pointer.X - area.X - ThumbWidth / 2) / room, 0, 1));

        Draw(area, "", groove ?? Skin.HorizontalSlider, false);
        var share = max != min ? Math.Clamp((value - min) / (max - min), 0, 1) : 0;
        var handle = new Rect(area.X + share * MathF.Max(0, room), area.Y, ThumbWidth, area.Height);
        Draw(handle, "", thumb ?? Skin.HorizontalSliderThumb, Painter.Held == control);
        return value;
    }

    public static float HorizontalSlider(float value, float min, float max, GuiSize size = default) =>
        HorizontalSlider(Reserve(size.Or(160, 20)), value, min, max);

    public static void Texture(Rect area, Texture texture)
    {
        if (Event.Type == GuiEventType.Repaint)
            Painter.Canvas.AddTexture(area, texture, Color);
    }

    public static void Texture(Texture texture, GuiSize size = default) =>
        Texture(Reserve(size.Or(texture.Width, texture.Height)), texture);

    /// <summary>A point of the screen in pixels of the GUI. It keeps the direction of y: callers flip it themselves.</summary>
    public static Vector2 FromScreen(Vector2 point) => point;

    private static void Draw(Rect area, string text, GuiStyle style, bool pressed)
    {
        if (Event.Type == GuiEventType.Repaint)
            Painter.Canvas.AddPlate(area, text, style, pressed, Enabled ? Color : Color * new Color(1, 1, 1, 0.5f));
    }

    private static GuiSize Fitted(string text, GuiStyle style, GuiSize size)
    {
        if (size is { Width: > 0, Height: > 0 } || Event.Type != GuiEventType.Layout)
            return size;
        var needed = GuiCanvas.Measure(text, style, size.Width > 0 ? size.Width : size.MaxWidth);
        return size.Or(needed.X, needed.Y);
    }
}
