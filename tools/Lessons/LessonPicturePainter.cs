using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;

namespace WrenfoldTools.Lessons;

/// <summary>Paints the classroom with rows of children and things in it.</summary>
internal sealed class LessonPicturePainter : IDisposable
{
    // The part of the screen above the bar of a lesson, in pixels.
    private const int Width = 1152;
    private const int Height = 668;

    /// <summary>The board in the picture of the classroom.</summary>
    private static readonly SKRect Board = new(270, 30, 882, 202);

    /// <summary>The big screen, which hangs in front of the board and leaves room for a child at each side.</summary>
    private static readonly SKRect Screen = new(270, 18, 882, 372);

    /// <summary>The height of a child's head in its own picture, from 0 at the top.</summary>
    private const float HeadHeight = 0.5f;

    /// <summary>The size of a held thing, as a share of the child's picture.</summary>
    private const float HeldSize = 0.27f;

    /// <summary>The height of a child's feet in its own picture, from 0 at the top.</summary>
    private const float FeetHeight = 0.94f;

    /// <summary>The size of a thing that stands beside children, as a share of a child's picture.</summary>
    private const float StandingSize = 0.32f;

    private readonly IReadOnlyDictionary<LessonPictureThing, PaintedFigure> _figures;
    private readonly Dictionary<string, SKImage> _pictures;
    private readonly SKTypeface _face;
    private readonly SKImage _room;

    /// <param name="font">The font file for letters.</param>
    /// <param name="room">The picture of the empty classroom.</param>
    /// <param name="figures">The pictures of all children, which are disposed with the painter.</param>
    /// <param name="pictures">The pictures of all other things, by name.</param>
    public LessonPicturePainter(
        byte[] font, byte[] room, IReadOnlyDictionary<LessonPictureThing, PaintedFigure> figures,
        IReadOnlyDictionary<string, byte[]> pictures)
    {
        using var data = SKData.CreateCopy(font);
        _face = SKTypeface.FromData(data);
        _room = SKImage.FromEncodedData(room);
        _figures = figures;
        _pictures = pictures.ToDictionary(static picture => picture.Key, static picture => SKImage.FromEncodedData(picture.Value));
    }

    /// <summary>A filter that turns a picture into its shadow.</summary>
    public static SKColorFilter ShadowFilter() => SKColorFilter.CreateBlendMode(SKColor.Parse("#5B5470"), SKBlendMode.SrcIn);

    /// <returns>An encoded image.</returns>
    public byte[] Paint(IReadOnlyList<LessonPictureRow> rows)
    {
        using var picture = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.DrawImage(_room, new SKRect(0, 0, Width, Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        var places = rows.Select(static row => row.Place).ToArray();
        foreach (var row in rows)
            DrawRow(canvas, row, places);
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

    /// <param name="places">The places of all rows, because a row leaves room for others.</param>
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
                // The things stand between the children behind the table, and so do not cover their faces.
                DrawSideBySide(canvas, row, new SKRect(370, 285, Width - 370, 415));
                break;
            case "floor":
                DrawSideBySide(canvas, row, new SKRect(150, 515, Width - 150, 625), isLying: true);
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

    /// <summary>Draws the children in front. They leave the middle free for the screen or for those at the back, and stay inside the picture.</summary>
    private void DrawFront(SKCanvas canvas, LessonPictureRow row, string[] places)
    {
        const float Ground = 0.97f * Height;
        var count = row.Things.Length;
        if (places.Contains("screen"))
            DrawStanding(canvas, row, Ground, (count > 2 ? 0.52f : 0.7f) * Height, margin: 0.135f);
        else if (places.Contains("back"))
            DrawStanding(canvas, row, Ground, 0.74f * Height, margin: 0.335f);
        else
            DrawStanding(canvas, row, Ground, (count > 3 ? 0.76f : 0.88f) * Height, MathF.Max(0.14f, 0.46f - 0.09f * count));
    }

    private void DrawScreen(SKCanvas canvas, LessonPictureRow row)
    {
        const int MaxThingsInLine = 4;
        const int FrameWidth = 16;
        const int FrameCorner = 26;
        const int PaneCorner = 14;
        var area = Screen;
        using var paint = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#4A4658") };
        canvas.DrawRoundRect(area, FrameCorner, FrameCorner, paint);
        area.Inflate(-FrameWidth, -FrameWidth);
        paint.Color = SKColor.Parse("#FFFDF4");
        canvas.DrawRoundRect(area, PaneCorner, PaneCorner, paint);
        // The margin around the things.
        area.Inflate(-18, -14);
        var lines = row.Things.Length > MaxThingsInLine ? 2 : 1;
        foreach (var (i, things) in row.Things.Chunk((row.Things.Length + lines - 1) / lines).Index())
        {
            var strip = new SKRect(area.Left, area.Top + i * area.Height / lines, area.Right, area.Top + (i + 1) * area.Height / lines);
            DrawSideBySide(canvas, row with { Things = things }, strip);
        }
    }

    private static void DrawTable(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#B9804F") };
        // The legs, and then the top in front of them.
        canvas.DrawRect(262, 420, 26, 175, paint);
        canvas.DrawRect(Width - 288, 420, 26, 175, paint);
        paint.Color = SKColor.Parse("#D79B63");
        canvas.DrawRoundRect(new SKRect(220, 396, Width - 220, 446), 20, 20, paint);
    }

    /// <summary>Draws children and things that stand on the floor.</summary>
    /// <param name="ground">The height of the floor under them, from the upper edge of the picture.</param>
    /// <param name="size">The height of a child's picture.</param>
    /// <param name="margin">The distance of the outermost ones from the edges, as a share of the width.</param>
    private void DrawStanding(SKCanvas canvas, LessonPictureRow row, float ground, float size, float margin)
    {
        for (var i = 0; i < row.Things.Length; i++)
        {
            var thing = row.Things[i];
            var middle = Width * (row.Things.Length == 1 ? 0.5f : margin + (1 - 2 * margin) * i / (row.Things.Length - 1));
            using (var shadow = new SKPaint { IsAntialias = true, Color = SKColors.Black.WithAlpha(38) })
                canvas.DrawOval(middle, ground, size * 0.17f, size * 0.035f, shadow);
            if (_figures.TryGetValue(thing, out var figure))
                DrawChild(canvas, figure, thing.Held, middle, ground, size);
            else
                DrawStandingThing(canvas, thing, middle, ground, size * StandingSize);
        }
    }

    private void DrawStandingThing(SKCanvas canvas, LessonPictureThing thing, float middle, float ground, float size) =>
        DrawThing(canvas, thing, SKRect.Create(middle - size / 2, ground - size, size, size));

    /// <summary>Draws a child that stands on the floor, and the thing in its hands.</summary>
    private void DrawChild(
        SKCanvas canvas, PaintedFigure figure, LessonPictureThing? held, float middle, float ground, float size)
    {
        var area = SKRect.Create(middle - size / 2, ground - size * FeetHeight, size, size);
        DrawImage(canvas, figure.Picture, area);
        if (held == null)
            return;
        // A raised thing is drawn above the head, so that it does not cover the face.
        var height = figure.Hands.Y < HeadHeight ? HeldSize / 3 : figure.Hands.Y;
        DrawThing(canvas, held, SquareAbout(area.Left + figure.Hands.X * size, area.Top + height * size, size * HeldSize));
    }

    /// <param name="isLying">Whether the things lie on the floor, and so are drawn in perspective.</param>
    private void DrawSideBySide(SKCanvas canvas, LessonPictureRow row, SKRect area, bool isLying = false)
    {
        var width = area.Width / row.Things.Length;
        var size = MathF.Min(width * 0.9f, area.Height);
        for (var i = 0; i < row.Things.Length; i++)
        {
            canvas.Save();
            canvas.Translate(area.Left + (i + 0.5f) * width, area.MidY);
            if (isLying)
                canvas.Concat(SKMatrix.CreateScale(1.15f, 0.72f).PostConcat(SKMatrix.CreateSkew((i + 0.5f) / row.Things.Length - 0.5f, 0)));
            DrawThing(canvas, row.Things[i], SquareAbout(0, 0, size));
            canvas.Restore();
        }
    }

    private void DrawThing(SKCanvas canvas, LessonPictureThing thing, SKRect area)
    {
        var isBubble = thing.Marks.Contains("bubble");
        if (isBubble || thing.Marks.Contains("card"))
        {
            DrawCard(canvas, area, isBubble);
            area.Inflate(-area.Width * 0.12f, -area.Height * 0.12f);
        }

        if (thing.IsText)
        {
            DrawText(canvas, thing.Name, area);
            return;
        }

        if (!_pictures.TryGetValue(thing.Name, out var picture))
            return;
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        if (thing.Marks.Contains("shadow"))
            paint.ColorFilter = ShadowFilter();
        canvas.Save();
        if (thing.Marks.Contains("left"))
            canvas.ClipRect(new SKRect(area.Left, area.Top, area.MidX, area.Bottom));
        if (thing.Marks.Contains("right"))
            canvas.ClipRect(new SKRect(area.MidX, area.Top, area.Right, area.Bottom));
        DrawImage(canvas, picture, area, paint);
        canvas.Restore();
    }

    /// <summary>Draws a white card with a shadow, or a bubble with a small one below it.</summary>
    private static void DrawCard(SKCanvas canvas, SKRect area, bool isBubble)
    {
        var corner = area.Width * (isBubble ? 0.4f : 0.12f);
        using var shadow = new SKPaint { IsAntialias = true, Color = SKColors.Black.WithAlpha(45) };
        using var white = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.DrawRoundRect(area.Left + 3, area.Top + 5, area.Width, area.Height, corner, corner, shadow);
        canvas.DrawRoundRect(area, corner, corner, white);
        if (isBubble)
            canvas.DrawOval(area.MidX - area.Width * 0.25f, area.Bottom + area.Height * 0.08f, area.Width * 0.07f, area.Width * 0.07f, white);
    }

    private void DrawText(SKCanvas canvas, string text, SKRect area)
    {
        // Narrow letters such as "i" must not get larger than others.
        const float MinSize = 70;
        using var font = new SKFont(_face, 100);
        using var path = font.GetTextPath(text, SKPoint.Empty);
        var box = path.TightBounds;
        var scale = MathF.Min(area.Width / MathF.Max(box.Width, MinSize), area.Height / MathF.Max(box.Height, MinSize));
        path.Transform(SKMatrix.CreateScaleTranslation(scale, scale, area.MidX - box.MidX * scale, area.MidY - box.MidY * scale));
        using var paint = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#3F78D6") };
        canvas.DrawPath(path, paint);
    }

    /// <summary>Draws a picture as large as an area allows, without distorting it.</summary>
    private static void DrawImage(SKCanvas canvas, SKImage picture, SKRect area, SKPaint? paint = null)
    {
        var scale = MathF.Min(area.Width / picture.Width, area.Height / picture.Height);
        var box = SKRect.Create(area.MidX - picture.Width * scale / 2, area.MidY - picture.Height * scale / 2, picture.Width * scale, picture.Height * scale);
        canvas.DrawImage(picture, box, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
    }

    private static SKRect SquareAbout(float x, float y, float size) => SKRect.Create(x - size / 2, y - size / 2, size, size);
}
