using System;
using System.IO;
using System.Linq;
using GameEngine;
using SkiaSharp;
using Tech.General;

namespace WrenfoldTools.Lessons;

/// <summary>Writes the words of a unit to a PDF file as cards to print and cut out. The asset host offers such files to teachers.</summary>
public sealed class FlashcardsCommand : ToolCommand
{
    private const string Font = "content/fonts/Nunito-ExtraBold.ttf";
    private const int Columns = 2;
    private const int Rows = 2;
    private const int PictureQuality = 88;

    // Lengths on A4 paper, in points.
    private const float PageWidth = 595;
    private const float PageHeight = 842;
    private const float PageMargin = 28;
    private const float CardGap = 10;
    private const float CardCorner = 16;
    private const float PictureSize = 230;
    private const float WordSize = 46;
    private const float PictureTop = 48;
    private const float WordBottom = 44;

    private static readonly SKColor Ink = new(0x2F, 0x2A, 0x5E);
    private static readonly SKColor Border = new(0xC9, 0xC3, 0xEE);

    public override string Name => "flashcards";

    public override string Summary => "UNIT FILE.pdf: writes the words of a unit as cards to print";

    public override int Run(string[] arguments)
    {
        if (arguments is not [var unit, var file])
        {
            Console.Error.WriteLine($"Usage: ./tool {Name} {Summary}");
            return 1;
        }

        var words = SheetEntry.Parse(unit, File.ReadAllText($"content/{LessonBuilder.Folder}units/{unit}.txt")).List("words");
        using var host = new EngineHost(new EngineOptions { Packs = ["build/content/content.pack"] });
        using var typeface = SKTypeface.FromFile(Font);
        using var font = new SKFont(typeface, WordSize);
        using var document = SKDocument.CreatePdf(file);
        foreach (var page in words.Chunk(Columns * Rows))
        {
            var canvas = document.BeginPage(PageWidth, PageHeight);
            foreach (var (index, word) in page.Index())
                DrawCard(canvas, AreaOf(index), word, font);
            document.EndPage();
        }

        document.Close();
        return 0;
    }

    /// <summary>The area of a card, by its index on the page.</summary>
    private static SKRect AreaOf(int index)
    {
        var width = (PageWidth - 2 * PageMargin - (Columns - 1) * CardGap) / Columns;
        var height = (PageHeight - 2 * PageMargin - (Rows - 1) * CardGap) / Rows;
        var left = PageMargin + index % Columns * (width + CardGap);
        var top = PageMargin + index / Columns * (height + CardGap);
        return SKRect.Create(left, top, width, height);
    }

    private static void DrawCard(SKCanvas canvas, SKRect card, string word, SKFont font)
    {
        using var border = new SKPaint { Color = Border, IsStroke = true, StrokeWidth = 1.5f, IsAntialias = true };
        canvas.DrawRoundRect(card, CardCorner, CardCorner, border);
        using var picture = PictureOf(word);
        var scale = Math.Min(PictureSize / picture.Width, PictureSize / picture.Height);
        var area = SKRect.Create(card.MidX - picture.Width * scale / 2, card.Top + PictureTop, picture.Width * scale, picture.Height * scale);
        canvas.DrawImage(picture, area, new SKSamplingOptions(SKCubicResampler.Mitchell));
        using var ink = new SKPaint { Color = Ink, IsAntialias = true };
        canvas.DrawText(word, card.MidX, card.Bottom - WordBottom, SKTextAlign.Center, font, ink);
    }

    /// <summary>The picture of a word on a white background, as a JPEG file, which the PDF file stores without converting it.</summary>
    private static SKImage PictureOf(string word)
    {
        var path = IconBuilder.WordPictures + AssetHelper.SanitizeMemberName(word);
        var sprite = ContentPack.Load<Sprite>(path) ?? throw new InvalidOperationException($"There is no picture {path}");
        using var drawn = SKBitmap.Decode(sprite.Texture.EncodePng());
        using var paper = new SKBitmap(drawn.Width, drawn.Height);
        using var canvas = new SKCanvas(paper);
        canvas.Clear(SKColors.White);
        canvas.DrawBitmap(drawn, 0, 0);
        return SKImage.FromEncodedData(paper.Encode(SKEncodedImageFormat.Jpeg, PictureQuality));
    }
}
