/*
 * Draws word and letter cards onto PDF pages, four to a page, for each flashcard page that the
 * library sheet lists. Run picks the pages and decides by the title whether one holds letters or
 * the words of a unit; a page of words becomes one file for each culture. WriteLetters and
 * WriteWords open the font and hand WritePages a function that draws a single card. WritePages
 * owns the document, the page breaks and the card borders, so the drawing functions only have to
 * stay within the rectangle they are given.
 */
using System;
using System.IO;
using System.Linq;
using Client.TeacherPlatform.Utility;
using GameEngine;
using SkiaSharp;
using Tech.General;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Writes the sheets of flashcards that the library offers: PDF files with the words of a unit, or letters, as cards to print and cut out.</summary>
public sealed class FlashcardsCommand : ToolCommand
{
    /// <summary>
    /// This path and those of the fonts are relative, so the command has to run from the folder
    /// that holds both "tools" and "content".
    /// </summary>
    private const string Folder = "tools/Backend/AssetFiles/";

    private const string WordFont = "content/fonts/Nunito-ExtraBold.ttf";

    /// <summary>The font of the letter games. Its letters look as children write them.</summary>
    private const string LetterFont = "content/" + PictureFont.File;

    private const int Columns = 2;
    private const int Rows = 2;
    private const int PictureQuality = 88;

    // Lengths on A4 paper, in points.
    private const float PageWidth = 595;
    private const float PageHeight = 842;
    private const float PageMargin = 28;
    private const float CardGap = 10;
    private const float CardCorner = 16;
    private const float LetterMargin = 28;
    private const float WordMargin = 16;
    private const float PictureSize = 230;
    private const float WordSize = 46;
    /// <summary>
    /// PictureTop counts down from the top edge of a card, while WordBottom and BaselineBottom
    /// count up from its bottom edge to the line on which the text stands.
    /// </summary>
    private const float PictureTop = 48;
    private const float WordBottom = 44;
    private const float LetterSize = 190;
    private const float CapitalSize = 64;
    private const float BaselineBottom = 150;

    private static readonly SKColor Ink = new(0x2F, 0x2A, 0x5E);
    private static readonly SKColor Border = new(0xC9, 0xC3, 0xEE);

    public override string Name => "flashcards";

    public override string Summary => "[TEXT]: writes the sheets of flashcards that the library offers, or those whose address contains the text";

    public override int Run(string[] arguments)
    {
        var filter = arguments.FirstOrDefault("");
        // Has to stay open during the whole loop, because PictureOf loads sprites from the built
        // pack while the cards are being drawn.
        using var host = new EngineHost(new EngineOptions { Packs = [BuiltContent.RequirePack()] });
        var project = ContentContext.OfProject;
        // Two rows with the same word would make ToDictionary throw.
        var words = WordCatalog.Read(project).ToDictionary(static word => word.Word);
        foreach (var page in project.ReadSheet(LibraryBuilder.File).Inside.SelectMany(static shelf => shelf.Entries("page")))
        {
            var (address, title, _) = LibraryBuilder.ReadPage(page);
            // Only the first argument is used as the filter, and upper and lower case do not
            // matter in it.
            if (!address.StartsWith("flashcards/", StringComparison.Ordinal) || !address.Contains(filter, StringComparison.OrdinalIgnoreCase))
                continue;
            if (LibraryBuilder.IsLetters(title))
            {
                // Each part of the title between spaces becomes a card, so "s a t" gives three
                // cards. The address is used as it stands, since letters need no translation.
                WriteLetters(Folder + address, title.Split(' '));
                continue;
            }

            // The address without its folder and extension names the sheet of the unit: one that
            // ends in "/farm.pdf" leads to "farm.txt". A word of the unit that the catalog lacks
            // stops the command with an exception.
            var unit = project.ReadSheet($"{UnitQuestion.Folder}/{Path.GetFileNameWithoutExtension(address)}.txt");
            WordRow[] cards = [.. unit.List("words").Select(word => words[word])];
            // The address needs the placeholder for the culture, or each culture would overwrite
            // the file of the one before.
            foreach (var culture in Cultures.All)
                WriteWords(Folder + address.Replace(TeacherPages.CulturePlaceholder, culture, StringComparison.Ordinal), cards, culture);
        }

        return 0;
    }

    private static void WriteLetters(string file, string[] letters)
    {
        using var face = SKTypeface.FromFile(LetterFont);
        WritePages(file, letters, (canvas, card, text) => DrawLetters(canvas, card, text, face));
    }

    private static void WriteWords(string file, WordRow[] words, string culture)
    {
        using var face = SKTypeface.FromFile(WordFont);
        using var font = new SKFont(face, WordSize);
        WritePages(file, words, (canvas, card, word) => DrawWord(canvas, card, word, culture, font));
    }

    private static void WritePages<T>(string file, T[] cards, Action<SKCanvas, SKRect, T> draw)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var border = new SKPaint { Color = Border, IsStroke = true, StrokeWidth = 1.5f, IsAntialias = true };
        using var document = SKDocument.CreatePdf(file);
        // Ten cards give pages of four, four and two. The index starts again at 0 on each page, as
        // AreaOf expects.
        foreach (var page in cards.Chunk(Columns * Rows))
        {
            var canvas = document.BeginPage(PageWidth, PageHeight);
            foreach (var (index, card) in page.Index())
            {
                var area = AreaOf(index);
                canvas.DrawRoundRect(area, CardCorner, CardCorner, border);
                draw(canvas, area, card);
            }

            document.EndPage();
        }

        // Finishes the PDF file, so it must come after the last EndPage.
        document.Close();
    }

    /// <summary>The area of a card, by its index on the page.</summary>
    private static SKRect AreaOf(int index)
    {
        // Leaves (595 - 56 - 10) / 2 = 264.5 points for the width, and (842 - 56 - 10) / 2 = 388
        // for the height.
        var width = (PageWidth - 2 * PageMargin - (Columns - 1) * CardGap) / Columns;
        var height = (PageHeight - 2 * PageMargin - (Rows - 1) * CardGap) / Rows;
        // The remainder gives the column and the whole-number division the row. Index 3 is column
        // 1 in row 1, so its card starts at 28 + 274.5 = 302.5 from the left and 28 + 398 = 426
        // from the top.
        var left = PageMargin + index % Columns * (width + CardGap);
        var top = PageMargin + index / Columns * (height + CardGap);
        return SKRect.Create(left, top, width, height);
    }

    /// <summary>Draws small letters, and the capital of a single letter in the corner.</summary>
    /// <remarks>A line below the letters tells "p" from "d" when the card is upside down.</remarks>
    private static void DrawLetters(SKCanvas canvas, SKRect card, string letters, SKTypeface face)
    {
        using var ink = new SKPaint { Color = Ink, IsAntialias = true };
        using var line = new SKPaint { Color = Border, StrokeWidth = 3, StrokeCap = SKStrokeCap.Round, IsAntialias = true };
        using var font = new SKFont(face, LetterSize);
        using var capitalFont = new SKFont(face, CapitalSize);
        var baseline = card.Bottom - BaselineBottom;
        canvas.DrawLine(card.Left + LetterMargin, baseline, card.Right - LetterMargin, baseline, line);
        // Shrinks wide text but never enlarges it. A card has 264.5 - 56 = 208.5 points for
        // letters, so text that measures 278 is scaled by 0.75, from size 190 to 142.5.
        font.Size *= Math.Min(1, (card.Width - 2 * LetterMargin) / font.MeasureText(letters));
        canvas.DrawText(letters, card.MidX, baseline, SKTextAlign.Center, font, ink);
        if (letters.Length == 1)
            canvas.DrawText(letters.ToUpperInvariant(), card.Right - LetterMargin, card.Top + LetterMargin + CapitalSize, SKTextAlign.Right, capitalFont, ink);
    }

    private static void DrawWord(SKCanvas canvas, SKRect card, WordRow word, string culture, SKFont font)
    {
        using var picture = PictureOf(word.Word);
        var text = word.In(culture);
        var area = SKRect.Create(card.MidX - PictureSize / 2, card.Top + PictureTop, PictureSize, PictureSize);
        canvas.DrawImage(picture, area.AspectFit(picture.Info.Size), PictureScaling.Smooth);
        using var ink = new SKPaint { Color = Ink, IsAntialias = true };
        // All cards share the font.
        font.Size = WordSize;
        // The size must be back at WordSize before this measurement, or a long word would also
        // shrink the words after it. Text of 310 points in the 232.5 available gets size 34.5.
        font.Size *= Math.Min(1, (card.Width - 2 * WordMargin) / font.MeasureText(text));
        canvas.DrawText(text, card.MidX, card.Bottom - WordBottom, SKTextAlign.Center, font, ink);
    }

    /// <summary>The picture of a word on a white background, as a JPEG file, which the PDF file stores without converting it.</summary>
    private static SKImage PictureOf(string word)
    {
        var path = PictureSources.Words + AssetHelper.SanitizeMemberName(word);
        var sprite = ContentPack.Load<Sprite>(path) ?? throw new ContentException($"There is no picture {path}: run ./tool content first.");
        using var drawn = SKBitmap.Decode(sprite.Texture.EncodePng());
        using var paper = new SKBitmap(drawn.Width, drawn.Height);
        using var canvas = new SKCanvas(paper);
        // JPEG has no transparency, so the white has to be there before the picture is drawn over
        // it.
        canvas.Clear(SKColors.White);
        canvas.DrawBitmap(drawn, 0, 0);
        return SKImage.FromEncodedData(paper.Encode(SKEncodedImageFormat.Jpeg, PictureQuality));
    }
}
