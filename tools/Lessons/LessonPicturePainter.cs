using System;
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Paints the classroom with rows of children and things in it.</summary>
internal sealed class LessonPicturePainter : IDisposable
{
    // The part of the screen above the bar of a lesson, in pixels.
    private const int Width = 1152;
    private const int Height = 668;

    /// <summary>The size of a held thing, as a share of the child's picture.</summary>
    private const float HeldSize = 0.27f;

    /// <summary>The distance of the hands from the middle of a card, as a share of its size.</summary>
    private const float CardGrip = 0.4f;

    /// <summary>The height of a child's feet in its own picture, from 0 at the top.</summary>
    private const float FeetHeight = 0.94f;

    /// <summary>The size of a thing that stands beside children, as a share of a child's picture.</summary>
    private const float StandingSize = 0.32f;

    // The shadow under a child or a thing on the floor: its opacity, and half its width and height as shares of the child's picture.
    private const byte ShadowAlpha = 38;
    private const float ShadowHalfWidth = 0.17f;
    private const float ShadowHalfHeight = 0.035f;

    /// <summary>The share of its part of a row that a thing fills at most.</summary>
    private const float FilledWidth = 0.9f;

    /// <summary>The margin around a thing on a card, as a share of the card's size.</summary>
    private const float CardMargin = 0.12f;

    private const int JpegQuality = 90;

    /// <summary>The height of the floor under the children at the front, as a share of the picture's height from above.</summary>
    private const float FrontGround = 0.97f;

    /// <summary>The part of the board in the classroom's picture where things hang.</summary>
    private static readonly SKRect Board = new(290, 38, 862, 166);

    /// <summary>The big screen, which hangs in front of the board and leaves room for a child at each side.</summary>
    private static readonly SKRect Screen = new(270, 18, 882, 372);

    /// <summary>The place of the things on the table. They stand between the children behind it, and so do not cover their faces.</summary>
    private static readonly SKRect AboveTable = new(370, 285, Width - 370, 415);

    private static readonly SKRect Floor = new(150, 515, Width - 150, 625);

    /// <summary>The distortion of things that lie on the floor.</summary>
    private static readonly SKMatrix LyingScale = SKMatrix.CreateScale(1.15f, 0.72f);

    // The rows of children who stand at the back of the classroom, alone or behind others, and of those at the front.
    private static readonly StandingRow Back = new(0.76f, 0.7f, 0.22f);
    private static readonly StandingRow BackBehindOthers = new(0.74f, 0.56f, 0.11f);
    private static readonly StandingRow FrontBeforeOthers = new(FrontGround, 0.74f, 0.335f);
    private static readonly StandingRow FrontBesideScreen = new(FrontGround, 0.7f, 0.135f);
    private static readonly StandingRow SmallFrontBesideScreen = FrontBesideScreen with { Size = 0.52f };

    private readonly IReadOnlyDictionary<LessonPictureThing, PaintedFigure> _figures;
    private readonly Dictionary<string, SKImage> _pictures;
    private readonly PictureFont _font;
    private readonly SKImage _room;

    /// <param name="room">The picture of the empty classroom.</param>
    /// <param name="figures">The pictures of all children, which are disposed with the painter.</param>
    /// <param name="pictures">The pictures of all other things, by name.</param>
    public LessonPicturePainter(
        PictureFont font, byte[] room, IReadOnlyDictionary<LessonPictureThing, PaintedFigure> figures,
        IReadOnlyDictionary<string, byte[]> pictures)
    {
        _font = font;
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
        canvas.DrawImage(_room, new SKRect(0, 0, Width, Height), PictureScaling.Smooth);
        var places = rows.Select(static row => row.Place).ToArray();
        foreach (var row in rows)
            DrawRow(canvas, row, places);
        using var file = picture.Encode(SKEncodedImageFormat.Jpeg, JpegQuality);
        return file.ToArray();
    }

    public void Dispose()
    {
        foreach (var picture in _pictures.Values.Concat(_figures.Values.SelectMany(static figure => new[] { figure.Picture, figure.Hands })))
            picture.Dispose();
        _room.Dispose();
    }

    /// <param name="places">The places of all rows, because a row leaves room for others.</param>
    private void DrawRow(SKCanvas canvas, LessonPictureRow row, LessonPicturePlace[] places)
    {
        switch (row.Place)
        {
            case LessonPicturePlace.Wall:
                DrawSideBySide(canvas, row, Board);
                break;
            case LessonPicturePlace.Screen:
                DrawScreen(canvas, row);
                break;
            case LessonPicturePlace.Table:
                DrawTable(canvas);
                DrawSideBySide(canvas, row, AboveTable);
                break;
            case LessonPicturePlace.Floor:
                DrawSideBySide(canvas, row, Floor, isLying: true);
                break;
            case LessonPicturePlace.Back:
                DrawStanding(canvas, row, places.Contains(LessonPicturePlace.Front) ? BackBehindOthers : Back);
                break;
            case LessonPicturePlace.Front:
                DrawStanding(canvas, row, FrontRow(row.Things.Length, places));
                break;
        }
    }

    /// <summary>The places of the children at the front, who leave room for the screen or for those at the back.</summary>
    private static StandingRow FrontRow(int count, LessonPicturePlace[] places)
    {
        if (places.Contains(LessonPicturePlace.Screen))
            return count > 2 ? SmallFrontBesideScreen : FrontBesideScreen;
        if (places.Contains(LessonPicturePlace.Back))
            return FrontBeforeOthers;

        // The more children there are, the nearer the outermost ones come to the edges of the picture.
        const float MinMargin = 0.14f;
        const float MarginWithoutChildren = 0.46f;
        const float MarginPerChild = 0.09f;
        const float FullSize = 0.88f;
        const float CrowdedSize = 0.76f;
        return new StandingRow(FrontGround, count > 3 ? CrowdedSize : FullSize, MathF.Max(MinMargin, MarginWithoutChildren - MarginPerChild * count));
    }

    private void DrawScreen(SKCanvas canvas, LessonPictureRow row)
    {
        const int MaxThingsInLine = 4;
        const int FrameWidth = 16;
        const int FrameCorner = 26;
        const int PaneCorner = 14;
        const int MarginX = 18;
        const int MarginY = 14;
        var area = Screen;
        using var paint = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#4A4658") };
        canvas.DrawRoundRect(area, FrameCorner, FrameCorner, paint);
        area.Inflate(-FrameWidth, -FrameWidth);
        paint.Color = SKColor.Parse("#FFFDF4");
        canvas.DrawRoundRect(area, PaneCorner, PaneCorner, paint);
        area.Inflate(-MarginX, -MarginY);
        var lines = row.Things.Length > MaxThingsInLine ? 2 : 1;
        foreach (var (i, things) in row.Things.Chunk((row.Things.Length + lines - 1) / lines).Index())
        {
            var strip = new SKRect(area.Left, area.Top + i * area.Height / lines, area.Right, area.Top + (i + 1) * area.Height / lines);
            DrawSideBySide(canvas, row with { Things = things }, strip);
        }
    }

    private static void DrawTable(SKCanvas canvas)
    {
        const float Corner = 20;
        var top = new SKRect(220, 396, Width - 220, 446);
        var leftLeg = new SKRect(262, 420, 288, 595);
        var rightLeg = new SKRect(Width - leftLeg.Right, leftLeg.Top, Width - leftLeg.Left, leftLeg.Bottom);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#B9804F") };
        canvas.DrawRect(leftLeg, paint);
        canvas.DrawRect(rightLeg, paint);
        paint.Color = SKColor.Parse("#D79B63");
        canvas.DrawRoundRect(top, Corner, Corner, paint);
    }

    /// <summary>Draws children and things that stand on the floor.</summary>
    private void DrawStanding(SKCanvas canvas, LessonPictureRow row, StandingRow places)
    {
        var ground = places.Ground * Height;
        var size = places.Size * Height;
        var margin = places.Margin;
        for (var i = 0; i < row.Things.Length; i++)
        {
            var thing = row.Things[i];
            var middle = Width * (row.Things.Length == 1 ? 0.5f : margin + (1 - 2 * margin) * i / (row.Things.Length - 1));
            using (var shadow = new SKPaint { IsAntialias = true, Color = SKColors.Black.WithAlpha(ShadowAlpha) })
                canvas.DrawOval(middle, ground, size * ShadowHalfWidth, size * ShadowHalfHeight, shadow);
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
        var hand = figure.HoldingPosition;
        // A card is held near its lower edge, so that the hands do not cover its picture.
        var height = held.Marks.Contains("card") ? hand.Y - CardGrip * HeldSize : hand.Y;
        DrawThing(canvas, held, SquareAbout(area.Left + hand.X * size, area.Top + height * size, size * HeldSize));
        DrawImage(canvas, figure.Hands, area);
    }

    /// <param name="isLying">Whether the things lie on the floor, and so are drawn in perspective.</param>
    private void DrawSideBySide(SKCanvas canvas, LessonPictureRow row, SKRect area, bool isLying = false)
    {
        var width = area.Width / row.Things.Length;
        var size = MathF.Min(width * FilledWidth, area.Height);
        for (var i = 0; i < row.Things.Length; i++)
        {
            canvas.Save();
            canvas.Translate(area.Left + (i + 0.5f) * width, area.MidY);
            if (isLying)
                canvas.Concat(LyingScale.PostConcat(SKMatrix.CreateSkew((i + 0.5f) / row.Things.Length - 0.5f, 0)));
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
            area.Inflate(-area.Width * CardMargin, -area.Height * CardMargin);
        }

        if (thing.IsText)
        {
            DrawText(canvas, thing.Name, area);
            return;
        }

        var picture = _figures.TryGetValue(thing, out var figure) ? figure.Picture : _pictures[thing.Name];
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

    /// <summary>Draws a white card, or a bubble with a smaller bubble below it. The card and the large bubble have a shadow.</summary>
    private static void DrawCard(SKCanvas canvas, SKRect area, bool isBubble)
    {
        const float CardCorner = 0.12f;
        const float BubbleCorner = 0.4f;
        const byte CardShadowAlpha = 45;
        var shadowOffset = new SKPoint(3, 5);
        var corner = area.Width * (isBubble ? BubbleCorner : CardCorner);
        using var shadow = new SKPaint { IsAntialias = true, Color = SKColors.Black.WithAlpha(CardShadowAlpha) };
        using var white = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.DrawRoundRect(area.Left + shadowOffset.X, area.Top + shadowOffset.Y, area.Width, area.Height, corner, corner, shadow);
        canvas.DrawRoundRect(area, corner, corner, white);
        if (!isBubble)
            return;
        const float SmallRadius = 0.07f;
        const float SmallDrop = 0.08f;
        var smallCentre = new SKPoint(area.MidX - area.Width / 4, area.Bottom + area.Height * SmallDrop);
        canvas.DrawCircle(smallCentre, area.Width * SmallRadius, white);
    }

    private void DrawText(SKCanvas canvas, string text, SKRect area)
    {
        const float MinSize = 70;
        using var path = _font.Outline(text, area, MinSize);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#3F78D6") };
        canvas.DrawPath(path, paint);
    }

    /// <summary>Draws a picture as large as an area allows, without distorting it.</summary>
    private static void DrawImage(SKCanvas canvas, SKImage picture, SKRect area, SKPaint? paint = null) =>
        canvas.DrawImage(picture, area.AspectFit(picture.Info.Size), PictureScaling.Smooth, paint);

    private static SKRect SquareAbout(float x, float y, float size) => SKRect.Create(x - size / 2, y - size / 2, size, size);

    /// <summary>The places of children who stand side by side.</summary>
    /// <param name="Ground">The height of the floor under them, as a share of the picture's height from above.</param>
    /// <param name="Size">The height of a child's own picture, as a share of the whole picture's.</param>
    /// <param name="Margin">The distance of the outermost ones from the edges, as a share of the width.</param>
    private readonly record struct StandingRow(float Ground, float Size, float Margin);
}
