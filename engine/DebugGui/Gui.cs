using System;
using System.Numerics;

namespace GameEngine;

/// <summary>An immediate-mode GUI for development. Each call draws a control, and returns what the user did to it.</summary>
/// <remarks>
/// Call it only from <c>PaintGui</c> hooks. Positions are in pixels from the upper left corner of the window. Controls without a
/// rectangle are arranged in a column, of which each component has its own.
/// </remarks>
public static class Gui
{
    /// <summary>The space between two controls of a column, in pixels.</summary>
    public const float ColumnGapPixels = 4;

    private const float ThumbWidth = 14;

    /// <summary>The event that the current pass handles.</summary>
    public static GuiEvent Event => Module.Event;

    /// <summary>Whether the following controls are enabled. Otherwise they are dimmed and do not react.</summary>
    public static bool Enabled { get; set; } = true;

    /// <summary>The colour by which the following controls are multiplied.</summary>
    public static Color Color { get; set; } = Color.White;

    public static GuiSkin Skin { get; set; } = new();

    /// <summary>Whether the pointer is over a control, or is still held after a press on one. Labels and textures do not count.</summary>
    public static bool HoldsPointer => Module.HoldsPointer;

    private static GuiModule Module => GuiModule.Current;

    /// <summary>Returns the next rectangle of the column. It is empty in the layout pass, and for controls that did not exist in it.</summary>
    public static Rect Reserve(Vector2 size) => Module.Column.Next(size);

    public static void Label(Rect area, string text, GuiStyle? style = null) => Draw(area, text, style ?? Skin.Label, false);

    public static void Label(string text, GuiStyle? style = null) => Label(Reserve(SizeOf(text, style ?? Skin.Label)), text, style);

    public static void Box(Rect area, string text, GuiStyle? style = null)
    {
        Module.TrackPointer(area);
        Draw(area, text, style ?? Skin.Box, false);
    }

    public static void Box(string text) => Box(Reserve(SizeOf(text, Skin.Box)), text);

    /// <summary>Draws a button, and returns whether it was clicked in this pass.</summary>
    public static bool Button(Rect area, string text, GuiStyle? style = null)
    {
        var control = Module.NextControl();
        var clicked = Module.HandlePress(control, area) == GuiPress.Clicked;
        Draw(area, text, style ?? Skin.Button, Module.Held == control);
        return clicked;
    }

    public static bool Button(string text) => Button(Reserve(SizeOf(text, Skin.Button)), text);

    /// <summary>Draws a text field, and returns its text after this pass.</summary>
    public static string TextField(Rect area, string text, GuiStyle? style = null)
    {
        style ??= Skin.TextField;
        var control = Module.NextControl();
        if (Module.HandlePress(control, area) == GuiPress.Began)
            Module.Focus(control, text);
        if (!Module.KeepFocus(control, area))
        {
            Draw(area, text, style, false);
            return text;
        }

        var edited = Module.TextEditor.Update(text);
        Draw(area, Module.TextEditor.TextWithCaret, style, true);
        return edited;
    }

    /// <summary>Draws a slider, and returns its value after this pass.</summary>
    public static float HorizontalSlider(Rect area, float value, float min, float max)
    {
        var control = Module.NextControl();
        var press = Module.HandlePress(control, area);
        var thumbRange = area.Width - ThumbWidth;
        if (press is (GuiPress.Began or GuiPress.Moved) && thumbRange > 0)
            value = float.Lerp(min, max, Math.Clamp((Event.Pointer.X - area.X - ThumbWidth / 2) / thumbRange, 0, 1));

        Draw(area, "", Skin.HorizontalSlider, false);
        var share = max != min ? Math.Clamp((value - min) / (max - min), 0, 1) : 0;
        var thumbArea = new Rect(area.X + share * MathF.Max(0, thumbRange), area.Y, ThumbWidth, area.Height);
        Draw(thumbArea, "", Skin.HorizontalSliderThumb, Module.Held == control);
        return value;
    }

    public static void Texture(Rect area, Texture texture)
    {
        if (Event.Type == GuiEventType.Repaint)
            Module.Canvas.AddTexture(area, texture, Color);
    }

    /// <summary>Converts a point in window pixels, counted from the lower left corner, to GUI pixels, which are counted from the upper left one.</summary>
    public static Vector2 FromScreen(Vector2 point) => new(point.X, Window.Height - point.Y);

    /// <summary>Converts an area in GUI pixels to window pixels.</summary>
    internal static Rect ToScreen(Rect area) => new(area.X, Window.Height - area.Top, area.Width, area.Height);

    private static void Draw(Rect area, string text, GuiStyle style, bool pressed)
    {
        if (Event.Type == GuiEventType.Repaint)
            Module.Canvas.AddBox(area, text, style, pressed, Enabled ? Color : Color * new Color(1, 1, 1, 0.5f));
    }

    /// <summary>Returns the size of a control with a text. Only the layout pass needs it.</summary>
    private static Vector2 SizeOf(string text, GuiStyle style) => Event.Type == GuiEventType.Layout ? GuiCanvas.Measure(text, style) : default;
}
