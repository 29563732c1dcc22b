using System;

namespace GameEngine;

/// <summary>A rectangle of whole pixels, measured from the target's lower left.</summary>
internal readonly record struct PixelArea(int X, int Y, int Width, int Height)
{
    public bool IsEmpty => Width <= 0 || Height <= 0;

    public static PixelArea Of(Rect area)
    {
        var x = (int)MathF.Round(area.X);
        var y = (int)MathF.Round(area.Y);
        return new PixelArea(x, y, (int)MathF.Round(area.Right) - x, (int)MathF.Round(area.Top) - y);
    }

    public PixelArea Within(PixelArea other)
    {
        var x = Math.Max(X, other.X);
        var y = Math.Max(Y, other.Y);
        return new PixelArea(x, y, Math.Min(X + Width, other.X + other.Width) - x, Math.Min(Y + Height, other.Y + other.Height) - y);
    }
}
