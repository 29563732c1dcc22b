using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Finds the parts of a sliced sprite that have no transparent pixel, and therefore hide whatever is behind them.</summary>
/// <remarks>A panel with round corners is opaque in a cross: a wide rectangle on both sides of its centre, and a tall one above and below.</remarks>
internal static class SlicedOpacity
{
    /// <summary>The number of opaque pixels beside a transparent one that filtering and mipmaps can make transparent.</summary>
    private const int BlendedPixels = 2;

    /// <summary>Returns the widths of the transparent rim around the centre, in the order of <see cref="Sprite.Border"/>.</summary>
    /// <returns>Null if the centre is not opaque.</returns>
    public static Vector4? RimOf(Sprite sprite)
    {
        var texture = sprite.Texture;
        if (!texture.Exists() || texture is RenderTexture)
            return null;
        var centre = CentreOf(sprite);
        var pixels = texture.ReadPixels();
        if (centre.IsEmpty || !IsOpaque(pixels, texture.Width, centre))
            return null;

        var column = centre with { Width = 1 };
        var row = centre with { Height = 1 };
        return new Vector4(
            RimBeside(pixels, texture.Width, column with { X = centre.X - 1 }, -1, 0, (int)sprite.Border.X),
            RimBeside(pixels, texture.Width, row with { Y = centre.Y - 1 }, 0, -1, (int)sprite.Border.Y),
            RimBeside(pixels, texture.Width, column with { X = centre.Right }, 1, 0, (int)sprite.Border.Z),
            RimBeside(pixels, texture.Width, row with { Y = centre.Top }, 0, 1, (int)sprite.Border.W));
    }

    /// <summary>Returns the colour of a sliced sprite's centre, or null if it is not opaque or has several colours.</summary>
    public static Color? PlainCentreOf(Sprite sprite)
    {
        if (sprite.TransparentRim == null)
            return null;
        var centre = CentreOf(sprite);
        var pixels = sprite.Texture.ReadPixels();
        var first = pixels[centre.Y * sprite.Texture.Width + centre.X];
        for (var y = centre.Y; y < centre.Top; y++)
        {
            if (pixels.Slice(y * sprite.Texture.Width + centre.X, centre.Width).ContainsAnyExcept(first))
                return null;
        }

        return Color.FromPacked(first);
    }

    private static PixelArea CentreOf(Sprite sprite)
    {
        var left = (int)(sprite.Area.X + sprite.Border.X);
        var bottom = (int)(sprite.Area.Y + sprite.Border.Y);
        return new PixelArea(left, bottom, (int)(sprite.Area.Right - sprite.Border.Z) - left, (int)(sprite.Area.Top - sprite.Border.W) - bottom);
    }

    /// <summary>Moves a line of pixels outwards from the centre while filtering leaves it opaque, and returns the width of the rest of the border.</summary>
    private static int RimBeside(ReadOnlySpan<uint> pixels, int width, PixelArea line, int stepX, int stepY, int border)
    {
        var rim = border;
        while (rim > 0 && IsOpaque(pixels, width, line))
        {
            line = line with { X = line.X + stepX, Y = line.Y + stepY };
            rim--;
        }

        return Math.Min(rim + BlendedPixels, border);
    }

    private static bool IsOpaque(ReadOnlySpan<uint> pixels, int width, PixelArea area)
    {
        for (var y = area.Y; y < area.Top; y++)
        {
            if (!TextureUpload.IsOpaque(pixels.Slice(y * width + area.X, area.Width)))
                return false;
        }

        return true;
    }
}
