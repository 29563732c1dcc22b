using System.Numerics;

namespace GameEngine;

/// <summary>A painted rectangle of the immediate-mode GUI, with the text on it.</summary>
/// <param name="Area">The rectangle in GUI pixels.</param>
/// <param name="Background">The texture that is stretched over the rectangle, or null.</param>
/// <param name="Color">The colour by which the background is multiplied.</param>
internal readonly record struct GuiBox(Rect Area, Texture? Background, Color Color)
{
    public PlainText? Text { get; init; }

    /// <summary>The lower left corner of the text's rectangle in window pixels.</summary>
    public Vector2 TextPosition { get; init; }

    public Color TextColor { get; init; }
}
