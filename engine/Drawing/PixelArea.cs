using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A rectangle of whole pixels, measured from the target's lower left.</summary>
internal readonly record struct PixelArea(int X, int Y, int Width, int Height)
{
    public bool IsEmpty => Width <= 0 || Height <= 0;

    public int Right => X + Width;

    public int Top => Y + Height;

    /// <summary>Rounds the corners of a rectangle to whole pixels.</summary>
    public static PixelArea Of(Rect area)
    {
        var x = (int)MathF.Round(area.X);
        var y = (int)MathF.Round(area.Y);
        return new PixelArea(x, y, (int)MathF.Round(area.Right) - x, (int)MathF.Round(area.Top) - y);
    }

    public bool Overlaps(PixelArea other) => !Intersection(other).IsEmpty;

    /// <summary>Returns the four strips that surround this rectangle within a larger one. Some may be empty.</summary>
    public (PixelArea Below, PixelArea Above, PixelArea Left, PixelArea Right) Surroundings(PixelArea around) => (
        around with { Height = Y - around.Y },
        around with { Y = Top, Height = around.Top - Top },
        this with { X = around.X, Width = X - around.X },
        this with { X = Right, Width = around.Right - Right });

    /// <summary>Adds the strips that surround this rectangle within a larger one to a list, except for empty ones.</summary>
    public void AddSurroundings(PixelArea around, List<PixelArea> strips)
    {
        var (below, above, left, right) = Surroundings(around);
        AddUnlessEmpty(below, strips);
        AddUnlessEmpty(above, strips);
        AddUnlessEmpty(left, strips);
        AddUnlessEmpty(right, strips);
    }

    /// <summary>Returns the smallest rectangle that contains both. An empty rectangle is ignored.</summary>
    public PixelArea Union(PixelArea other)
    {
        if (IsEmpty || other.IsEmpty)
            return IsEmpty ? other : this;
        var x = Math.Min(X, other.X);
        var y = Math.Min(Y, other.Y);
        return new PixelArea(x, y, Math.Max(Right, other.Right) - x, Math.Max(Top, other.Top) - y);
    }

    /// <summary>Returns the part of this rectangle inside an area.</summary>
    /// <remarks>Where an edge of this rectangle crosses the area, the pixels along it are left out, because a shape may cover them only partly.</remarks>
    public PixelArea WithoutEdgesIn(PixelArea area)
    {
        var x = X > area.X ? X + 1 : area.X;
        var y = Y > area.Y ? Y + 1 : area.Y;
        var right = Right < area.Right ? Right - 1 : area.Right;
        var top = Top < area.Top ? Top - 1 : area.Top;
        return new PixelArea(x, y, right - x, top - y);
    }

    /// <summary>Returns the area that both rectangles have in common, which may be empty.</summary>
    public PixelArea Intersection(PixelArea other)
    {
        var x = Math.Max(X, other.X);
        var y = Math.Max(Y, other.Y);
        return new PixelArea(x, y, Math.Min(Right, other.Right) - x, Math.Min(Top, other.Top) - y);
    }

    private static void AddUnlessEmpty(PixelArea strip, List<PixelArea> strips)
    {
        if (!strip.IsEmpty)
            strips.Add(strip);
    }
}
