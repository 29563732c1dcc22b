using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using SkiaSharp;

namespace WrenfoldTools.Lessons;

/// <summary>Puts children and things into a room, row by row as they are listed.</summary>
internal sealed class LessonPicturePainter : IDisposable
{
    // The screen above the bar of a lesson.
    private const int Width = 1152;
    private const int Height = 668;

    /// <summary>The board of the classroom, between its window and its coat pegs.</summary>
    private static readonly SKRect Board = new(270, 30, 882, 202);

    /// <summary>The big screen hangs in front of the board and leaves room for a child at each side.</summary>
    private static readonly SKRect Screen = new(270, 18, 882, 372);

    /// <summary>In a child's own square.</summary>
    private const float HeadMiddle = 0.5f;

    private const float HeldSize = 0.27f;

    private readonly Dictionary<LessonPictureThing, (SKImage Picture, Vector2 Hands)> _figures;
    private readonly Dictionary<string, SKImage> _pictures;
    private readonly SKTypeface _face;
    private readonly SKImage _room;

    /// <param name="font">The file of the font for letters.</param>
    /// <param name="room">The picture of the empty classroom, which all activities share.</param>
    /// <param name="figures">The posed children of all rows.</param>
    /// <param name="pictures">The pictures of all other things, by name.</param>
    public LessonPicturePainter(
        byte[] font, byte[] room, IReadOnlyDictionary<LessonPictureThing, PaintedFigure> figures,
        IReadOnlyDictionary<string, byte[]> pictures)
    {
        using var data = SKData.CreateCopy(font);
        _face = SKTypeface.FromData(data);
        _room = SKImage.FromEncodedData(room);
        _figures = figures.ToDictionary(static figure => figure.Key, static figure => (SKImage.FromEncodedData(figure.Value.Picture), figure.Value.Hands));
        _pictures = pictures.ToDictionary(static picture => picture.Key, static picture => SKImage.FromEncodedData(picture.Value));
    }

    public byte[] Paint(IReadOnlyList<LessonPictureRow> rows)
    {
        using var picture = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.DrawImage(_room, new SKRect(0, 0, Width, Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        foreach (var row in rows)
            DrawRow(canvas, row, [.. rows.Select(static other => other.Place)]);
        using var file = picture.Encode(SKEncodedImageFormat.Jpeg, 90);
        return file.ToArray();
    }

    public void Dispose()
    {
        foreach (var picture in _pictures.Values.Concat(_figures.Values.Select(static figure => figure.Picture)))
            picture.Dispose();
        _face.Dispose();
        _room.Dispose();
    }

    private void DrawRow(SKCanvas canvas, LessonPictureRow row, string[] places)
    {
        switch (row.Place)
        {
            case "wall":
                DrawSideBySide(canvas, row, new SKRect(Board.Left + 20, Board.Top + 8, Board.Right - 20, Board.Bottom - 36));
                break;
            case "screen":
                DrawScreen(canvas, row);
                break;
            case "table":
                DrawTable(canvas);
                // Between the children behind the table, whose faces stay free.
                DrawSideBySide(canvas, row, new SKRect(370, 285, Width - 370, 415));
                break;
            case "floor":
                DrawSideBySide(canvas, row, new SKRect(150, 515, Width - 150, 625), lies: true);
                break;
            case "back" when places.Contains("front"):
                DrawStanding(canvas, row, ground: 0.74f * Height, size: 0.56f * Height, margin: 0.11f);
                break;
            case "back":
                DrawStanding(canvas, row, ground: 0.76f * Height, size: 0.7f * Height, margin: 0.22f);
                break;
            default:
                DrawFront(canvas, row, places);
                break;
        }
    }

    /// <summary>Nobody stands before the screen or those at the back, or is cut off by the edge.</summary>
    private void DrawFront(SKCanvas canvas, LessonPictureRow row, string[] places)
    {
        const float ground = 0.97f * Height;
        var count = row.Things.Length;
        if (places.Contains("screen"))
            DrawStanding(canvas, row, ground, (count > 2 ? 0.52f : 0.7f) * Height, margin: 0.135f);
        else if (places.Contains("back"))
            DrawStanding(canvas, row, ground, 0.74f * Height, margin: 0.335f);
        else
            DrawStanding(canvas, row, ground, (count > 3 ? 0.76f : 0.88f) * Height, MathF.Max(0.14f, 0.46f - 0.09f * count));
    }

    private void DrawScreen(SKCanvas canvas, LessonPictureRow row)
    {
        var board = Screen;
        using var paint = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#4A4658") };
        canvas.DrawRoundRect(board, 26, 26, paint);
        board.Inflate(-16, -16);
        paint.Color = SKColor.Parse("#FFFDF4");
        canvas.DrawRoundRect(board, 14, 14, paint);
        board.Inflate(-18, -14);
        var lines = row.Things.Length > 4 ? 2 : 1;
        foreach (var (i, things) in row.Things.Chunk((row.Things.Length + lines - 1) / lines).Index())
        {
            var strip = new SKRect(board.Left, board.Top + i * board.Height / lines, board.Right, board.Top + (i + 1) * board.Height / lines);
            DrawSideBySide(canvas, row with { Things = things }, strip);
        }
    }

    private static void DrawTable(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#B9804F") };
        canvas.DrawRect(262, 420, 26, 175, paint);
        canvas.DrawRect(Width - 288, 420, 26, 175, paint);
        paint.Color = SKColor.Parse("#D79B63");
        canvas.DrawRoundRect(new SKRect(220, 396, Width - 220, 446), 20, 20, paint);
    }

    /// <param name="margin">How far the outer ones are from the edges, as a part of the width.</param>
    private void DrawStanding(SKCanvas canvas, LessonPictureRow row, float ground, float size, float margin)
    {
        for (var i = 0; i < row.Things.Length; i++)
        {
            var thing = row.Things[i];
            var middle = Width * (row.Things.Length == 1 ? 0.5f : margin + (1 - 2 * margin) * i / (row.Things.Length - 1));
            using (var shadow = new SKPaint { IsAntialias = true, Color = SKColors.Black.WithAlpha(38) })
                canvas.DrawOval(middle, ground, size * 0.17f, size * 0.035f, shadow);
            if (!_figures.TryGetValue(thing, out var figure))
            {
                DrawThing(canvas, thing, SKRect.Create(middle - size * 0.16f, ground - size * 0.32f, size * 0.32f, size * 0.32f));
                continue;
            }

            var place = SKRect.Create(middle - size / 2, ground - size * 0.94f, size, size);
            DrawImage(canvas, figure.Picture, place);
            if (thing.Held is { } held)
            {
                // What is lifted goes above the head, so that the face stays free.
                var height = figure.Hands.Y < HeadMiddle ? HeldSize / 3 : figure.Hands.Y;
                DrawThing(canvas, held, Around(place.Left + figure.Hands.X * size, place.Top + height * size, size * HeldSize));
            }
        }
    }

    private void DrawSideBySide(SKCanvas canvas, LessonPictureRow row, SKRect area, bool lies = false)
    {
        var width = area.Width / row.Things.Length;
        var size = MathF.Min(width * 0.9f, area.Height);
        for (var i = 0; i < row.Things.Length; i++)
        {
            canvas.Save();
            canvas.Translate(area.Left + (i + 0.5f) * width, area.MidY);
            if (lies)
                canvas.Concat(SKMatrix.CreateScale(1.15f, 0.72f).PostConcat(SKMatrix.CreateSkew((i + 0.5f) / row.Things.Length - 0.5f, 0)));
            DrawThing(canvas, row.Things[i], Around(0, 0, size));
            canvas.Restore();
        }
    }

    private void DrawThing(SKCanvas canvas, LessonPictureThing thing, SKRect place)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        if (thing.Marks.Contains("card") || thing.Marks.Contains("bubble"))
        {
            var corner = place.Width * (thing.Marks.Contains("bubble") ? 0.4f : 0.12f);
            using (var shadow = new SKPaint { IsAntialias = true, Color = SKColors.Black.WithAlpha(45) })
                canvas.DrawRoundRect(place.Left + 3, place.Top + 5, place.Width, place.Height, corner, corner, shadow);
            canvas.DrawRoundRect(place, corner, corner, paint);
            if (thing.Marks.Contains("bubble"))
                canvas.DrawOval(place.MidX - place.Width * 0.25f, place.Bottom + place.Height * 0.08f, place.Width * 0.07f, place.Width * 0.07f, paint);
            place.Inflate(-place.Width * 0.12f, -place.Height * 0.12f);
        }

        if (thing.IsText)
        {
            DrawText(canvas, thing.Name, place);
            return;
        }

        if (!_pictures.TryGetValue(thing.Name, out var picture))
            return;
        if (thing.Marks.Contains("shadow"))
            paint.ColorFilter = SKColorFilter.CreateBlendMode(SKColor.Parse("#5B5470"), SKBlendMode.SrcIn);
        canvas.Save();
        if (thing.Marks.Contains("left"))
            canvas.ClipRect(new SKRect(place.Left, place.Top, place.MidX, place.Bottom));
        if (thing.Marks.Contains("right"))
            canvas.ClipRect(new SKRect(place.MidX, place.Top, place.Right, place.Bottom));
        DrawImage(canvas, picture, place, paint);
        canvas.Restore();
    }

    private void DrawText(SKCanvas canvas, string text, SKRect place)
    {
        using var font = new SKFont(_face, 100);
        using var path = font.GetTextPath(text, SKPoint.Empty);
        var box = path.TightBounds;
        var scale = MathF.Min(place.Width / MathF.Max(box.Width, 70), place.Height / MathF.Max(box.Height, 70));
        path.Transform(SKMatrix.CreateScaleTranslation(scale, scale, place.MidX - box.MidX * scale, place.MidY - box.MidY * scale));
        using var paint = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#3F78D6") };
        canvas.DrawPath(path, paint);
    }

    private static void DrawImage(SKCanvas canvas, SKImage picture, SKRect place, SKPaint? paint = null)
    {
        // Pictures keep their shape.
        var scale = MathF.Min(place.Width / picture.Width, place.Height / picture.Height);
        var box = SKRect.Create(place.MidX - picture.Width * scale / 2, place.MidY - picture.Height * scale / 2, picture.Width * scale, picture.Height * scale);
        canvas.DrawImage(picture, box, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
    }

    private static SKRect Around(float x, float y, float size) => SKRect.Create(x - size / 2, y - size / 2, size, size);
}
