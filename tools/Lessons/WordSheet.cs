using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Paints the pictures of some words without the words, which tests whether people recognise them.</summary>
internal static class WordSheet
{
    private const int Columns = 10;
    private const int CellPixels = 150;
    private const int PicturePixels = 130;

    public static byte[] Paint(ContentContext context, IReadOnlyList<WordRow> words)
    {
        var lines = (words.Count + Columns - 1) / Columns;
        using var sheet = new SKBitmap(Columns * CellPixels, lines * CellPixels);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColor.Parse("#E6F3E4"));
        foreach (var (index, word) in words.Index())
        {
            if (LessonPictureStep.PictureOf(context, word.Word) is not { } file)
                continue;
            using var picture = SKImage.FromEncodedData(file);
            var scale = (float)PicturePixels / Math.Max(picture.Width, picture.Height);
            var middle = new SKPoint((index % Columns + 0.5f) * CellPixels, (index / Columns + 0.5f) * CellPixels);
            var half = new SKSize(picture.Width * scale / 2, picture.Height * scale / 2);
            var box = new SKRect(middle.X - half.Width, middle.Y - half.Height, middle.X + half.Width, middle.Y + half.Height);
            canvas.DrawImage(picture, box, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }

        using var encoded = sheet.Encode(SKEncodedImageFormat.Png, 100);
        return encoded.ToArray();
    }
}
