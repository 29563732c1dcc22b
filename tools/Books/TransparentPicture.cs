using System;
using SkiaSharp;

namespace WrenfoldTools.Books;

/// <summary>Creates pictures with a transparent background, and finds their visible parts.</summary>
internal static class TransparentPicture
{
    /// <summary>Pixels with less alpha do not count as visible.</summary>
    private const byte MinAlpha = 10;

    public static SKBitmap Empty(SKImageInfo info)
    {
        var picture = new SKBitmap(info);
        picture.Erase(SKColors.Transparent);
        return picture;
    }

    /// <summary>The smallest rectangle with all visible pixels from a row on; the whole picture if there are none.</summary>
    public static SKRectI VisiblePart(SKBitmap picture, int fromRow)
    {
        const int BytesPerPixel = 4;
        const int AlphaOffset = 3;
        // The bitmap calculates its properties anew each time.
        var pixels = picture.GetPixelSpan();
        var width = picture.Width;
        var height = picture.Height;
        var rowBytes = picture.RowBytes;
        var left = width;
        var top = height;
        var right = 0;
        var bottom = 0;
        for (var y = Math.Max(fromRow, 0); y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                if (pixels[y * rowBytes + x * BytesPerPixel + AlphaOffset] < MinAlpha)
                    continue;
                left = Math.Min(left, x);
                right = Math.Max(right, x + 1);
                top = Math.Min(top, y);
                bottom = Math.Max(bottom, y + 1);
            }
        }

        return right > left ? new SKRectI(left, top, right, bottom) : new SKRectI(0, 0, width, height);
    }

    /// <summary>The lowest row with a visible pixel between two columns.</summary>
    public static int LowestRow(SKBitmap picture, int left, int right)
    {
        for (var y = picture.Height - 1; y >= 0; y--)
        {
            for (var x = left; x < right; x++)
            {
                if (picture.GetPixel(x, y).Alpha >= MinAlpha)
                    return y;
            }
        }

        return 0;
    }
}
