using System;
using System.Numerics;
using GameEngine;
using SkiaSharp;

namespace WrenfoldTools.Models;

/// <summary>The lower part of a clothes texture, which holds the picture printed on the cloth. The palette's colours fill the rest.</summary>
internal static class PrintArea
{
    /// <summary>The height of the area as a share of the texture.</summary>
    public const float Top = 0.875f;

    /// <summary>The size of what a print covers: all clothes from the ground to the neck, with the arms stretched out.</summary>
    public const float WidthMetres = 0.72f;
    public const float HeightMetres = 0.58f;

    // Not powers of two, like the textures of eyes, so that both share one variant of the shader.
    private const int PixelsWide = 640;
    private const int PixelsHigh = 320;

    /// <summary>At each side the print is mirrored, for the triangles of a wrapped one that reach beyond the middle of the front or back.</summary>
    private const float Margin = 0.125f;

    private const int UnitsPerMetre = 100;

    /// <summary>The place in the texture that shows at a corner of a triangle.</summary>
    /// <param name="corner">The corner.</param>
    /// <param name="middle">The middle of the triangle, which decides on which side of the body it lies.</param>
    /// <param name="kind">How the print is laid over the cloth.</param>
    public static Vector2 PlaceOf(Vector3 corner, Vector3 middle, PrintKind kind)
    {
        // Whoever looks at the front has x on the left.
        var across = kind == PrintKind.Round ? HalfTurnsTo(corner, middle) : 0.5f - corner.X / WidthMetres;
        return new Vector2(Margin + (1 - Margin * 2) * across, Math.Clamp(corner.Y / HeightMetres, 0.01f, 0.99f) * Top);
    }

    /// <summary>A small palette texture whose print area is plain cloth.</summary>
    public static SKBitmap Plain(SKBitmap shades)
    {
        var height = (int)(shades.Height / (1 - Top));
        var texture = new SKBitmap(new SKImageInfo(shades.Width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        for (var x = 0; x < texture.Width; x++)
            for (var y = 0; y < height; y++)
                texture.SetPixel(x, y, y < shades.Height ? shades.GetPixel(x, y) : shades.GetPixel(0, 0));
        return texture;
    }

    /// <param name="shades">The palette, whose first colour is the cloth.</param>
    /// <param name="print">A vector picture in centimetres.</param>
    public static byte[] Paint(SKBitmap shades, string print)
    {
        using var texture = new SKBitmap(new SKImageInfo(PixelsWide, PixelsHigh, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(texture);
        using var smooth = new SKPaint { IsAntialias = true };
        using var picture = new VectorPicture(print);
        using var drawn = SKImage.FromEncodedData(picture.Draw(PixelsWide * (1 - Margin * 2) / (WidthMetres * UnitsPerMetre)));
        using var colours = SKImage.FromBitmap(shades);
        canvas.Clear(shades.GetPixel(0, 0));
        var border = PixelsHigh * (1 - Top);
        foreach (var mirror in (float[])[Margin, 1 - Margin])
        {
            canvas.Save();
            canvas.Scale(-1, 1, PixelsWide * mirror, 0);
            DrawPrint();
            canvas.Restore();
        }

        DrawPrint();
        canvas.DrawImage(colours, new SKRect(0, 0, PixelsWide, border), new SKSamplingOptions(SKFilterMode.Nearest));
        canvas.Flush();
        using var file = texture.Encode(SKEncodedImageFormat.Png, 100);
        return file.ToArray();

        void DrawPrint()
        {
            var area = new SKRect(PixelsWide * Margin, border, PixelsWide * (1 - Margin), PixelsHigh);
            canvas.Save();
            canvas.ClipRect(area);
            canvas.Clear(shades.GetPixel(0, 0));
            canvas.DrawImage(drawn, area, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), smooth);
            canvas.Restore();
        }
    }

    /// <summary>How far a corner lies round the body, from 0 at the front to 1 at the back, and beyond that for a triangle that crosses the middle.</summary>
    private static float HalfTurnsTo(Vector3 corner, Vector3 middle)
    {
        var side = MathF.Sign(middle.X) < 0 ? -1 : 1;
        var turns = MathF.Atan2(corner.X * side, corner.Z) / MathF.PI;
        return turns < -0.5f ? turns + 2 : turns;
    }
}
