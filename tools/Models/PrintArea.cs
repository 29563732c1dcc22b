using System;
using System.Numerics;
using GameEngine;
using SkiaSharp;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>The lower part of a texture for clothes, which holds the picture printed on the cloth. The palette's colours fill the rest.</summary>
internal static class PrintArea
{
    /// <summary>The height of the area as a share of the texture.</summary>
    public const float Top = 0.875f;

    // A print covers all clothes from the ground to the neck, with the arms outstretched.
    private const float WidthMetres = 0.72f;
    private const float HeightMetres = 0.58f;

    /// <summary>The share of the print's height that is left out at the top and bottom, so that filtering does not mix in the palette.</summary>
    private const float EdgeShare = 0.01f;

    private const int PixelsWide = 640;
    private const int PixelsHigh = 320;

    /// <summary>The share of the width in which the print is mirrored, at each side.</summary>
    /// <remarks>Some triangles reach beyond the middle of the front or back, and show this margin.</remarks>
    private const float Margin = 0.125f;

    /// <summary>The units of the SVG file for each metre.</summary>
    private const int UnitsPerMetre = 100;

    /// <summary>The texture coordinates of a corner of a triangle.</summary>
    /// <param name="centre">The centre of the triangle, which shows on which side of the body it lies.</param>
    /// <param name="isBehind">Whether the triangle faces backwards.</param>
    public static Vector2 UvOf(Vector3 corner, Vector3 centre, bool isBehind, PrintKind kind)
    {
        var side = MathF.Sign(centre.X) < 0 ? -1 : 1;
        var across = kind == PrintKind.Round ? HalfTurnsTo(corner, side) : ShareAcross(corner, side, isBehind);
        return new Vector2(Margin + (1 - Margin * 2) * across, Math.Clamp(corner.Y / HeightMetres, EdgeShare, 1 - EdgeShare) * Top);
    }

    /// <summary>Draws a small texture without a print, whose print area has the first colour.</summary>
    public static SKBitmap Plain(SKBitmap colours)
    {
        var height = (int)(colours.Height / (1 - Top));
        var texture = new SKBitmap(new SKImageInfo(colours.Width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        for (var x = 0; x < texture.Width; x++)
            for (var y = 0; y < height; y++)
                texture.SetPixel(x, y, y < colours.Height ? colours.GetPixel(x, y) : colours.GetPixel(0, 0));
        return texture;
    }

    /// <summary>Draws a texture with a print.</summary>
    /// <param name="colours">The palette's colours, of which the first is the cloth.</param>
    /// <param name="print">The SVG source of the picture, in centimetres.</param>
    public static byte[] Paint(SKBitmap colours, string print)
    {
        using var texture = new SKBitmap(new SKImageInfo(PixelsWide, PixelsHigh, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(texture);
        using var smooth = new SKPaint { IsAntialias = true };
        using var picture = new VectorPicture(print);
        using var drawn = SKImage.FromEncodedData(picture.Draw(PixelsWide * (1 - Margin * 2) / (WidthMetres * UnitsPerMetre), isPart: true));
        using var palette = SKImage.FromBitmap(colours);
        canvas.Clear(colours.GetPixel(0, 0));
        var border = PixelsHigh * (1 - Top);
        foreach (var mirror in (float[])[Margin, 1 - Margin])
        {
            canvas.Save();
            canvas.Scale(-1, 1, PixelsWide * mirror, 0);
            DrawPrint();
            canvas.Restore();
        }

        DrawPrint();
        canvas.DrawImage(palette, new SKRect(0, 0, PixelsWide, border), new SKSamplingOptions(SKFilterMode.Nearest));
        canvas.Flush();
        using var file = texture.Encode(SKEncodedImageFormat.Png, 100);
        return file.ToArray();

        void DrawPrint()
        {
            var area = new SKRect(PixelsWide * Margin, border, PixelsWide * (1 - Margin), PixelsHigh);
            canvas.Save();
            canvas.ClipRect(area);
            canvas.Clear(colours.GetPixel(0, 0));
            canvas.DrawImage(drawn, area, PictureScaling.Smooth, smooth);
            canvas.Restore();
        }
    }

    /// <summary>The position of a corner around the body, from 0 at the front to 1 at the back.</summary>
    /// <remarks>The corners of a triangle that crosses the middle of the front or back go beyond that.</remarks>
    private static float HalfTurnsTo(Vector3 corner, int side)
    {
        var turns = MathF.Atan2(corner.X * side, corner.Z) / MathF.PI;
        return turns < -0.5f ? turns + 2 : turns;
    }

    /// <summary>The position of a corner from 0 in the middle of the front over 0.5 at an outstretched hand to 1 in the middle of the back.</summary>
    /// <remarks>The corners of a triangle that crosses the middle of the front or back go beyond that.</remarks>
    private static float ShareAcross(Vector3 corner, int side, bool isBehind)
    {
        var share = corner.X * side / WidthMetres;
        return isBehind ? 1 - share : share;
    }
}
