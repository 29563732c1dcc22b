/*
 * Draws contact sheets with SkiaSharp. For a book, Paint fills a grid of equal cells with the
 * cover and the spreads and returns the image. In each cell, DrawSpread paints the picture and
 * then the page texts, which TextOf collects and Wrap breaks into lines; DrawBubbles follows for
 * books that are not of a topic. PaintPictures and PaintBackdrops write their sheets straight into
 * a folder, which must exist. Nothing but constants is shared between calls.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
using SkiaSharp;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Books;

/// <summary>Paints contact sheets: the cover and spreads of a book with their texts, the words and things that books can show, or all backdrops.</summary>
internal static class BookSheet
{
    /// <summary>The quality of the sheets as JPEG files.</summary>
    public const int JpegQuality = 88;

    /// <summary>
    /// A cell is as wide as a spread, so the painter's coordinates and the bubble areas apply
    /// without scaling once the canvas has moved to the cell.
    /// </summary>
    private const int CellWidth = BookLayout.Width;
    private const int PictureHeight = CellWidth / 2;
    private const int TextHeight = 150;
    /// <summary>
    /// Left free to the right of each cell and below it, not to the left or above.
    /// </summary>
    private const int Border = 12;
    private const int TextMargin = 10;
    private const int LineHeight = 30;
    private const float BookFontSize = 26;
    private const int CellHeight = PictureHeight + TextHeight;

    private static readonly SKColor TextColour = SKColor.Parse("#3A4A6B");

    /// <summary>Paints the cover and the spreads of a book, two in a row.</summary>
    public static SKImage Paint(ContentContext context, BookFile book)
    {
        using var painter = new BookPainter(context, book.Family);
        using var font = OpenFont(context, BookFontSize);
        // The cover takes one cell, so Count + 1 cells are rounded up to full rows: 4 spreads need
        // 5 cells and (4 + 2) / 2 = 3 rows.
        var rows = (book.Spreads.Count + 2) / 2;
        using var surface = SKSurface.Create(new SKImageInfo(2 * (CellWidth + Border), rows * (CellHeight + Border)));
        var canvas = surface.Canvas;
        canvas.Clear(SKColors.White);
        // Stays null for topic books, whose spreads are then drawn without bubbles.
        var writer = book.IsOfTopic ? null : new LevelBookWriter(book, new BookPropCatalog(context));
        using var cover = BookPictureStep.PaintCover(context, painter, book);
        // The cover fills the full height of its cell, text area included, and keeps its
        // proportions. The next line centres it in the width.
        var coverWidth = CellHeight * cover.Width / (float)cover.Height;
        canvas.DrawImage(cover, SKRect.Create((CellWidth - coverWidth) / 2, 0, coverWidth, CellHeight), PictureScaling.Smooth);
        foreach (var (number, spread) in book.Spreads.Index())
        {
            canvas.Save();
            // Cell 0 belongs to the cover, so spread 0 lands in cell 1, at the right of the first
            // row, and spread 1 in cell 2, at the left of the second. The move is undone by
            // Restore, otherwise the offsets would add up.
            canvas.Translate((number + 1) % 2 * (CellWidth + Border), (number + 1) / 2 * (CellHeight + Border));
            DrawSpread(canvas, painter, spread, font);
            if (writer != null)
                DrawBubbles(canvas, writer, painter, spread, font);
            canvas.Restore();
        }

        return surface.Snapshot();
    }

    /// <summary>Paints the pictures of all words and things that books can show, with their names, but not the poses of people and animals.</summary>
    public static void PaintPictures(ContentContext context, string folder)
    {
        const int Columns = 14;
        const int Side = 110;
        const int NameHeight = 20;
        const int PerSheet = Columns * 8;
        const float FontSize = 15;
        const int Baseline = 12;
        using var painter = new BookPainter(context);
        using var font = OpenFont(context, FontSize);
        using var ink = new SKPaint { IsAntialias = true, Color = TextColour };
        // A sheet holds up to 14 * 8 = 112 names, and the rest go to further files, numbered from
        // 1.
        foreach (var (number, names) in painter.Names().Chunk(PerSheet).Index())
        {
            // Rows are rounded up, so a sheet is only as high as its names need: 30 names give (30
            // + 13) / 14 = 3 rows.
            using var surface = SKSurface.Create(new SKImageInfo(Columns * Side, (names.Length + Columns - 1) / Columns * (Side + NameHeight)));
            surface.Canvas.Clear(SKColor.Parse("#DDEBD5"));
            foreach (var (index, name) in names.Index())
            {
                var x = index % Columns * Side;
                var y = index / Columns * (Side + NameHeight);
                surface.Canvas.DrawImage(painter.Paint(new BookLook(name)), SKRect.Create(x, y, Side, Side), PictureScaling.Smooth);
                surface.Canvas.DrawText(name, x + Side / 2f, y + Side + Baseline, SKTextAlign.Center, font, ink);
            }

            using var picture = surface.Snapshot().Encode(SKEncodedImageFormat.Png, 100);
            File.WriteAllBytes(Path.Combine(folder, $"pictures{number + 1}.png"), picture.ToArray());
        }
    }

    /// <summary>Paints all backdrops with their names.</summary>
    public static void PaintBackdrops(ContentContext context, string folder)
    {
        const int Columns = 4;
        const int Width = 360;
        const int Height = Width / 2;
        const int Gap = 4;
        const int NameHeight = 22;
        const float FontSize = 17;
        const int Baseline = 17;
        using var painter = new BookPainter(context);
        using var font = OpenFont(context, FontSize);
        using var ink = new SKPaint { IsAntialias = true, Color = TextColour };
        // The number of names is needed for the height of the surface before the first backdrop is
        // drawn.
        var names = painter.BackdropNames().ToArray();
        using var surface = SKSurface.Create(new SKImageInfo(Columns * Width, (names.Length + Columns - 1) / Columns * (Height + NameHeight)));
        surface.Canvas.Clear(SKColors.White);
        foreach (var (index, name) in names.Index())
        {
            // The gap is taken from the width of the picture, not added to the column, so the
            // sheet stays exactly 4 * 360 pixels wide.
            var area = SKRect.Create(index % Columns * Width, index / Columns * (Height + NameHeight), Width - Gap, Height);
            using var backdrop = painter.ReadBackdrop(name);
            surface.Canvas.DrawImage(backdrop, area, PictureScaling.Smooth);
            surface.Canvas.DrawText(name, area.MidX, area.Bottom + Baseline, SKTextAlign.Center, font, ink);
        }

        using var picture = surface.Snapshot().Encode(SKEncodedImageFormat.Jpeg, JpegQuality);
        File.WriteAllBytes(Path.Combine(folder, "backdrops.jpg"), picture.ToArray());
    }

    /// <summary>
    /// The caller owns the font and has to dispose it.
    /// </summary>
    private static SKFont OpenFont(ContentContext context, float size)
    {
        using var face = SKTypeface.FromData(SKData.CreateCopy(context.Read("fonts/Fredoka-Medium.ttf")));
        return new SKFont(face, size);
    }

    private static void DrawSpread(SKCanvas canvas, BookPainter painter, BookSpread spread, SKFont font)
    {
        // The clip keeps whatever reaches beyond the spread out of the text area and the
        // neighbouring cells. It must be lifted before the texts, which stand below the picture.
        canvas.Save();
        canvas.ClipRect(SKRect.Create(BookLayout.Width, BookLayout.HeightOf(spread)));
        painter.PaintSpread(canvas, spread);
        canvas.Restore();
        using var ink = new SKPaint { IsAntialias = true, Color = TextColour };
        foreach (var (side, page) in spread.Pages.Index())
        {
            // Each page starts again at the first baseline, one line below the picture, as the two
            // columns stand side by side.
            var y = PictureHeight + LineHeight;
            foreach (var line in TextOf(page).SelectMany(line => Wrap(line, font)))
            {
                canvas.DrawText(line, side * CellWidth / 2f + TextMargin, y, SKTextAlign.Left, font, ink);
                y += LineHeight;
            }
        }
    }

    /// <summary>Breaks a line between words wherever it would reach the text of the next page.</summary>
    private static IEnumerable<string> Wrap(string line, SKFont font)
    {
        const float Width = CellWidth / 2f - 2 * TextMargin;
        while (font.MeasureText(line) > Width)
        {
            // BreakText returns how many characters fit, and the search runs backwards from that
            // index, so a space just behind the last fitting character counts too. If 7 characters
            // of "The fox runs" fit, the space at index 7 is found: "The fox" is returned, the
            // space is dropped and "runs" is measured next.
            var end = line.LastIndexOf(' ', font.BreakText(line, Width));
            yield return line[..end];
            line = line[(end + 1)..];
        }

        yield return line;
    }

    /// <summary>
    /// Has to run after DrawSpread and within the same translation, as the bubbles lie on top of
    /// the picture and use its coordinates. The things are laid out once for both pages.
    /// </summary>
    private static void DrawBubbles(SKCanvas canvas, LevelBookWriter writer, BookPainter painter, BookSpread spread, SKFont font)
    {
        var things = painter.Layout(spread);
        var layout = new BookBubbleLayout(spread, things);
        foreach (var (side, page) in spread.Pages.Index())
        {
            foreach (var bubble in page.Bubbles)
            {
                var (place, direction) = writer.PlaceOf(bubble, layout, things, side);
                DrawBubble(canvas, BookBubbleLayout.AreaOf(place), direction, Printed(bubble), font);
            }
        }
    }

    /// <param name="direction">The corner to which the bubble extends from its tail.</param>
    private static void DrawBubble(SKCanvas canvas, SKRect area, string direction, string words, SKFont font)
    {
        const float HalfTailWidth = 14;
        const float Overlap = 2;
        const float BaselineOffset = 8;
        using var white = new SKPaint { IsAntialias = true, Color = SKColors.White };
        using var ink = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#1E88E5") };
        var body = BookBubbleLayout.BodyOf(area, direction);
        // A radius of half the height turns the short sides into half circles.
        canvas.DrawRoundRect(body, body.Height / 2, body.Height / 2, white);
        var tailEnd = BookBubbleLayout.TailOf(area, direction);
        // The tail is a triangle whose base lies halfway between its tip and the middle of the
        // area. Its height is clamped to 2 pixels inside the body, so that no seam shows: with a
        // body from 100 to 160 and a tip at 190, the base is at 158. Clamp throws if the body is
        // less than 4 pixels high.
        var tailStart = new Vector2((tailEnd.X + area.MidX) / 2, Math.Clamp(tailEnd.Y, body.Top + Overlap, body.Bottom - Overlap));
        using var tail = new SKPath();
        tail.MoveTo(tailEnd.X, tailEnd.Y);
        tail.LineTo(tailStart.X - HalfTailWidth, tailStart.Y);
        tail.LineTo(tailStart.X + HalfTailWidth, tailStart.Y);
        canvas.DrawPath(tail, white);
        // Text is placed by its baseline, which must lie below the middle of the body for the
        // letters to look centred.
        canvas.DrawText(words, body.MidX, body.MidY + BaselineOffset, SKTextAlign.Center, font, ink);
    }

    private static string Printed(BookBubble bubble) => BookText.Printed(Cultures.British, bubble.Words);

    /// <summary>
    /// Returns the lines of the page, then all bubbles in one line, then the answers. The separator
    /// closes one quotation and opens the next, so the bubbles Hi and Bye become “Hi” “Bye”.
    /// </summary>
    private static IEnumerable<string> TextOf(BookPage page)
    {
        var lines = page.Lines.Select(static line => BookText.Printed(Cultures.British, line));
        if (page.Bubbles.Count > 0)
            lines = lines.Append($"“{string.Join("” “", page.Bubbles.Select(Printed))}”");
        // The answers are listed as they are, without the conversion for print, behind a word that
        // tells whether any answer is accepted.
        return page.Answers.Length > 0 ? lines.Append($"{(page.AnyAnswer ? "choose" : "ask")} {string.Join(", ", page.Answers)}") : lines;
    }
}
