using System.Collections.Generic;
using System.IO;
using System.Linq;
using SkiaSharp;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Books;

/// <summary>Paints contact sheets: all spreads of a book with their texts, or everything that books can show.</summary>
internal static class BookSheet
{
    private const int CellWidth = 800;
    private const int PictureHeight = CellWidth / 2;
    private const int TextHeight = 130;
    private const int Border = 12;
    private const int LineHeight = 26;
    private const int CellHeight = PictureHeight + TextHeight;

    private static readonly SKColor TextColour = SKColor.Parse("#3A4A6B");

    /// <summary>Paints the cover and the spreads of a book, two in a row.</summary>
    public static SKImage Paint(ContentContext context, BookFile book)
    {
        using var painter = new BookPainter(context, book.Family);
        using var face = SKTypeface.FromData(SKData.CreateCopy(context.Read("fonts/Fredoka-Medium.ttf")));
        using var font = new SKFont(face, 22);
        var rows = (book.Spreads.Count + 2) / 2;
        using var surface = SKSurface.Create(new SKImageInfo(2 * (CellWidth + Border), rows * (CellHeight + Border)));
        var canvas = surface.Canvas;
        canvas.Clear(SKColors.White);
        using var cover = BookPictureStep.PaintCover(context, painter, book);
        var coverWidth = CellHeight * cover.Width / (float)cover.Height;
        canvas.DrawImage(cover, SKRect.Create((CellWidth - coverWidth) / 2, 0, coverWidth, CellHeight), BookPainter.Smooth);
        foreach (var (number, spread) in book.Spreads.Index())
        {
            canvas.Save();
            canvas.Translate((number + 1) % 2 * (CellWidth + Border), (number + 1) / 2 * (CellHeight + Border));
            DrawSpread(canvas, painter, spread, font);
            if (!book.IsOfTopic)
                DrawBubbles(canvas, new LevelBookWriter(book, new BookPropCatalog(context)), painter, spread, font);
            canvas.Restore();
        }

        return surface.Snapshot();
    }

    /// <summary>Paints everything that books can show, except for people and backdrops, with its names.</summary>
    public static void PaintPictures(ContentContext context, string folder)
    {
        const int Columns = 14;
        const int Side = 110;
        const int NameHeight = 20;
        const int PerSheet = Columns * 8;
        using var painter = new BookPainter(context);
        using var face = SKTypeface.FromData(SKData.CreateCopy(context.Read("fonts/Fredoka-Medium.ttf")));
        using var font = new SKFont(face, 15);
        using var ink = new SKPaint { IsAntialias = true, Color = TextColour };
        foreach (var (number, names) in painter.Names().Chunk(PerSheet).Index())
        {
            using var surface = SKSurface.Create(new SKImageInfo(Columns * Side, (names.Length + Columns - 1) / Columns * (Side + NameHeight)));
            surface.Canvas.Clear(SKColor.Parse("#DDEBD5"));
            foreach (var (index, name) in names.Index())
            {
                var x = index % Columns * Side;
                var y = index / Columns * (Side + NameHeight);
                var look = new BookLook(name, null, 0, IsMirrored: false, null, "", HasShadow: false, BookLookPart.Whole);
                surface.Canvas.DrawImage(painter.Paint(look), SKRect.Create(x, y, Side, Side), BookPainter.Smooth);
                surface.Canvas.DrawText(name, x + Side / 2f, y + Side + 12, SKTextAlign.Center, font, ink);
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
        const int NameHeight = 22;
        using var painter = new BookPainter(context);
        using var face = SKTypeface.FromData(SKData.CreateCopy(context.Read("fonts/Fredoka-Medium.ttf")));
        using var font = new SKFont(face, 17);
        using var ink = new SKPaint { IsAntialias = true, Color = TextColour };
        var names = painter.BackdropNames().ToArray();
        using var surface = SKSurface.Create(new SKImageInfo(Columns * Width, (names.Length + Columns - 1) / Columns * (Height + NameHeight)));
        surface.Canvas.Clear(SKColors.White);
        foreach (var (index, name) in names.Index())
        {
            var area = SKRect.Create(index % Columns * Width, index / Columns * (Height + NameHeight), Width - 4, Height);
            using var backdrop = painter.ReadBackdrop(name);
            surface.Canvas.DrawImage(backdrop, area, BookPainter.Smooth);
            surface.Canvas.DrawText(name, area.MidX, area.Bottom + 17, SKTextAlign.Center, font, ink);
        }

        using var picture = surface.Snapshot().Encode(SKEncodedImageFormat.Jpeg, 90);
        File.WriteAllBytes(Path.Combine(folder, "backdrops.jpg"), picture.ToArray());
    }

    private static void DrawSpread(SKCanvas canvas, BookPainter painter, BookSpread spread, SKFont font)
    {
        const float Zoom = (float)CellWidth / BookLayout.Width;
        canvas.Save();
        canvas.Scale(Zoom);
        canvas.ClipRect(SKRect.Create(BookLayout.Width, BookLayout.Height));
        painter.PaintSpread(canvas, spread);
        canvas.Restore();
        using var ink = new SKPaint { IsAntialias = true, Color = TextColour };
        foreach (var (side, page) in spread.Pages.Index())
        {
            var y = PictureHeight + LineHeight;
            foreach (var line in TextOf(page))
            {
                canvas.DrawText(line, side * CellWidth / 2f + 10, y, SKTextAlign.Left, font, ink);
                y += LineHeight;
            }
        }
    }

    /// <summary>Draws the outlines of the speech bubbles with their texts.</summary>
    private static void DrawBubbles(SKCanvas canvas, LevelBookWriter writer, BookPainter painter, BookSpread spread, SKFont font)
    {
        const float Tail = 0.74f;
        var things = painter.Layout(spread);
        var layout = new BookBubbleLayout(spread, things);
        using var white = new SKPaint { IsAntialias = true, Color = SKColors.White };
        using var ink = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#1E88E5") };
        foreach (var (side, page) in spread.Pages.Index())
        {
            foreach (var bubble in page.Bubbles)
            {
                var (place, direction) = writer.PlaceOf(bubble, layout, things, side);
                const float Zoom = CellWidth / 100f;
                const float HeightZoom = 784f * CellWidth / BookLayout.Width / 100;
                var area = new SKRect(place.Left * Zoom, (100 - place.Top) * HeightZoom, place.Right * Zoom, (100 - place.Bottom) * HeightZoom);
                var body = new SKRect(area.Left, area.Top, area.Right, area.Top + area.Height * Tail);
                canvas.DrawRoundRect(body, body.Height / 2, body.Height / 2, white);
                var tail = direction.EndsWith("Right", System.StringComparison.Ordinal) ? area.Left + area.Width * 0.243f : area.Right - area.Width * 0.243f;
                using var path = new SKPath();
                path.MoveTo(tail, area.Bottom);
                path.LineTo((tail + area.MidX) / 2 - 14, body.Bottom - 2);
                path.LineTo((tail + area.MidX) / 2 + 14, body.Bottom - 2);
                canvas.DrawPath(path, white);
                canvas.DrawText(bubble.Words, body.MidX, body.MidY + 8, SKTextAlign.Center, font, ink);
            }
        }
    }

    private static IEnumerable<string> TextOf(BookPage page)
    {
        var lines = page.Lines.Select(Wording.British);
        if (page.Bubbles.Count > 0)
            lines = lines.Append($"“{string.Join("” “", page.Bubbles.Select(static bubble => bubble.Words))}”");
        return page.Answers.Length > 0 ? lines.Append($"{(page.AnyAnswer ? "choose" : "ask")} {string.Join(", ", page.Answers)}") : lines;
    }
}
