using System;
using SkiaSharp;

namespace WrenfoldTools.Books;

/// <summary>Draws the shadows of people and things on the ground.</summary>
internal static class GroundShadow
{
    private static readonly SKColor ShadowColour = new(40, 30, 60);

    /// <summary>Draws a shadow on the ground: a soft one, as wide as the lowest part of the picture, and a dark one below each foot, leg or wheel.</summary>
    /// <param name="rise">The height in pixels between the nearest and the farthest point at which the thing touches the ground.</param>
    public static void Add(SKBitmap picture, float rise)
    {
        // The share of the visible height that counts as the lowest part.
        const float LowestShare = 0.12f;

        // The height of the soft shadow, divided by its width.
        const float Flatness = 0.17f;

        // The distance of the soft shadow behind the middle of the ground that the thing covers, divided by half the shadow's height.
        const float Setback = 0.3f;

        // Added to half the width and half the height, so that thin things have a shadow too. Shares of the picture's side.
        const float ExtraHalfWidth = 0.01f;
        const float ExtraHalfHeight = 0.006f;

        var side = picture.Width;
        var visible = TransparentPicture.VisiblePart(picture, 0);
        var lowest = TransparentPicture.VisiblePart(picture, visible.Bottom - (int)(visible.Height * LowestShare));
        var ground = side * BookThing.GroundShare;
        var room = side * (1 - BookThing.GroundShare);
        using var canvas = new SKCanvas(picture);
        DrawContactShadow(canvas, picture, ground - rise);
        // The soft shadow consists of a sharper oval and a wider, more blurred one.
        Draw(halfWidthShare: 0.5f, blur: 0.006f, alpha: 62);
        Draw(halfWidthShare: 0.68f, blur: 0.018f, alpha: 58);

        void Draw(float halfWidthShare, float blur, byte alpha)
        {
            // The blurred edge must end inside the picture.
            var halfWidth = Math.Min(lowest.Width * halfWidthShare + side * ExtraHalfWidth, Math.Min(lowest.MidX, side - lowest.MidX) - 3 * blur * side);
            var halfHeight = Math.Min(halfWidth * Flatness + side * ExtraHalfHeight, room - 2 * blur * side + rise / 2);
            using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, side * blur);
            using var paint = new SKPaint { IsAntialias = true, Color = ShadowColour.WithAlpha(alpha), BlendMode = SKBlendMode.DstOver, MaskFilter = filter };
            canvas.DrawOval(lowest.MidX, ground - rise / 2 - halfHeight * Setback, halfWidth, halfHeight, paint);
        }
    }

    /// <summary>The height between the points at which the two ends of a thing touch the ground, since its wheels or legs are not all equally near.</summary>
    public static float RiseOf(SKBitmap picture)
    {
        // The share of the thing's width that counts as an end.
        const float EndShare = 0.3f;

        // The greatest rise, as a share of the picture's side. An end that is higher hangs in the air.
        const float MaxRise = 0.08f;

        var visible = TransparentPicture.VisiblePart(picture, 0);
        var endWidth = (int)(visible.Width * EndShare);
        var left = TransparentPicture.LowestRow(picture, visible.Left, visible.Left + endWidth);
        var right = TransparentPicture.LowestRow(picture, visible.Right - endWidth, visible.Right);
        var rise = visible.Bottom - 1 - Math.Min(left, right);
        return rise <= MaxRise * picture.Width ? rise : 0;
    }

    /// <summary>Draws the narrow, dark shadows where a thing touches the ground: its own outline, a little lower.</summary>
    /// <param name="highestGround">The row of the farthest point at which it touches the ground.</param>
    private static void DrawContactShadow(SKCanvas canvas, SKBitmap picture, float highestGround)
    {
        // The distance by which the outline is moved down, its blur, and its greatest height above the ground, as shares of the picture's side.
        const float Offset = 0.011f;
        const float Blur = 0.004f;
        const float Overlap = 0.02f;
        const byte Alpha = 130;
        var side = picture.Width;
        using var copy = picture.Copy();
        using var outline = SKImage.FromBitmap(copy);
        using var blur = SKImageFilter.CreateBlur(side * Blur, side * Blur);
        using var dark = SKColorFilter.CreateBlendMode(ShadowColour.WithAlpha(Alpha), SKBlendMode.SrcIn);
        using var paint = new SKPaint { ImageFilter = blur, ColorFilter = dark, BlendMode = SKBlendMode.DstOver };
        canvas.Save();
        canvas.ClipRect(new SKRect(0, highestGround - side * Overlap, side, side));
        canvas.DrawImage(outline, 0, side * Offset, paint);
        canvas.Restore();
    }
}
