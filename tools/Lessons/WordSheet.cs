using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Paints the pictures of some words without the words, which tests whether people recognise them.</summary>
internal static class WordSheet
{
    /// <summary>The free space on each side of a picture, as a share of its cell.</summary>
    private const float Margin = 0.065f;

    private static readonly SKColor Paper = SKColor.Parse("#E6F3E4");

    /// <summary>Paints the pictures in rows of ten.</summary>
    public static byte[] Paint(ContentContext context, IReadOnlyList<string> words)
    {
        const int Columns = 10;
        const int CellPixels = 150;
        using var sheet = new SKBitmap(Columns * CellPixels, LinesOf(words, Columns) * CellPixels);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(Paper);
        foreach (var (index, word) in words.Index())
            DrawPicture(canvas, context, word, CellAt(index, Columns, CellPixels));
        return Encode(sheet);
    }

    /// <summary>Paints the pictures at full size on white, and each a second time as small as on the smallest cards.</summary>
    public static byte[] PaintLarge(ContentContext context, IReadOnlyList<string> words)
    {
        const int Columns = 5;
        const int CellPixels = 290;
        const int SmallPixels = 68;
        using var sheet = new SKBitmap(Math.Min(words.Count, Columns) * CellPixels, LinesOf(words, Columns) * (CellPixels + SmallPixels));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColors.White);
        foreach (var (index, word) in words.Index())
        {
            var cell = CellAt(index, Columns, CellPixels);
            cell.Offset(0, index / Columns * SmallPixels);
            DrawPicture(canvas, context, word, cell);
            DrawPicture(canvas, context, word, SKRect.Create(cell.MidX - SmallPixels / 2, cell.Bottom, SmallPixels, SmallPixels));
        }

        return Encode(sheet);
    }

    private static int LinesOf(IReadOnlyList<string> words, int columns) => (words.Count + columns - 1) / columns;

    private static SKRect CellAt(int index, int columns, int pixels) => SKRect.Create(index % columns * pixels, index / columns * pixels, pixels, pixels);

    private static void DrawPicture(SKCanvas canvas, ContentContext context, string word, SKRect cell)
    {
        if (LessonPictureStep.PictureOf(context, word) is not { } file)
            return;
        using var picture = SKImage.FromEncodedData(file);
        cell.Inflate(-cell.Width * Margin, -cell.Height * Margin);
        canvas.DrawImage(picture, cell.AspectFit(picture.Info.Size), PictureScaling.Smooth);
    }

    private static byte[] Encode(SKBitmap sheet)
    {
        using var encoded = sheet.Encode(SKEncodedImageFormat.Png, 100);
        return encoded.ToArray();
    }
}
