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
    private const float Horizon = 0.62f * Height;

    /// <summary>In a child's own square.</summary>
    private const float HeadMiddle = 0.5f;

    private const float HeldSize = 0.27f;

    /// <summary>Walls with the carpets that suit them.</summary>
    private static readonly (string Wall, string Floor, string Carpet)[] Rooms =
    [
        ("#CFEAFB", "#F2D9B0", "#7CC6F2"), ("#FFE9B8", "#E9C795", "#FF9F7A"), ("#D9F2D0", "#EED8B4", "#7FCB8B"),
        ("#FBD9E3", "#EFD5B5", "#C79BE8"), ("#E3DCFA", "#E8CFA8", "#FFD166"), ("#D2F1EE", "#F0D6AE", "#F98FA4"),
    ];

    private readonly Dictionary<LessonPictureThing, (SKImage Picture, Vector2 Hands)> _figures;
    private readonly Dictionary<string, SKImage> _pictures;
    private readonly SKTypeface _face;

    public LessonPicturePainter(byte[] font, IReadOnlyDictionary<LessonPictureThing, PaintedFigure> figures, IReadOnlyDictionary<string, byte[]> pictures)
    {
        using var data = SKData.CreateCopy(font);
        _face = SKTypeface.FromData(data);
        _figures = figures.ToDictionary(static figure => figure.Key, static figure => (SKImage.FromEncodedData(figure.Value.Picture), figure.Value.Hands));
        _pictures = pictures.ToDictionary(static picture => picture.Key, static picture => SKImage.FromEncodedData(picture.Value));
    }

    public byte[] Paint(string name, IReadOnlyList<LessonPictureRow> rows)
    {
        using var picture = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        // The same activity always has the same room.
        DrawRoom(canvas, Rooms[name.Sum(static letter => letter) % Rooms.Length]);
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
    }

    private static void DrawRoom(SKCanvas canvas, (string Wall, string Floor, string Carpet) room)
    {
        canvas.Clear(SKColor.Parse(room.Wall));
        using var paint = new SKPaint { IsAntialias = true, Color = SKColor.Parse(room.Floor) };
        canvas.DrawRect(0, Horizon, Width, Height - Horizon, paint);
        paint.Color = SKColors.White.WithAlpha(200);
        canvas.DrawRect(0, Horizon - 12, Width, 12, paint);
        paint.Color = SKColor.Parse(room.Carpet);
        canvas.DrawOval(Width / 2f, 0.84f * Height, 0.47f * Width, 0.17f * Height, paint);
        paint.Color = SKColors.White.WithAlpha(70);
        canvas.DrawOval(Width / 2f, 0.84f * Height, 0.42f * Width, 0.14f * Height, paint);
    }

    private void DrawRow(SKCanvas canvas, LessonPictureRow row, string[] places)
    {
        switch (row.Place)
        {
            case "wall":
                DrawSideBySide(canvas, row, new SKRect(60, 22, Width - 60, 158));
                break;
            case "screen":
                DrawScreen(canvas, row);
                break;
            case "table":
                DrawTable(canvas);
                DrawSideBySide(canvas, row, new SKRect(250, 285, Width - 250, 415));
                break;
            case "floor":
                DrawSideBySide(canvas, row, new SKRect(150, 515, Width - 150, 625), lies: true);
                break;
            case "back":
                DrawStanding(canvas, row, ground: 0.76f * Height, size: 0.76f * Height, margin: places.Contains("front") ? 0.1f : 0.22f);
                break;
            default:
                // Nobody stands before the screen.
                var hasScreen = places.Contains("screen");
                var size = hasScreen ? (row.Things.Length > 2 ? 0.58f : 0.88f) : row.Things.Length > 3 ? 0.8f : 0.94f;
                var margin = hasScreen ? 0.13f : MathF.Max(0.13f, 0.46f - 0.09f * row.Things.Length);
                DrawStanding(canvas, row, ground: 0.97f * Height, size * Height, margin);
                break;
        }
    }

    private void DrawScreen(SKCanvas canvas, LessonPictureRow row)
    {
        var board = new SKRect(205, 22, Width - 205, 392);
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
