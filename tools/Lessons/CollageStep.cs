using System;
using System.Linq;
using System.Numerics;
using SkiaSharp;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Models;

namespace WrenfoldTools.Lessons;

/// <summary>Composes a picture of other pictures, posed figures and letters: the card of a song, the picture of a word, a scene or a round icon.</summary>
/// <remarks>content/songs/README.md describes the source format.</remarks>
public sealed class CollageStep : IContentStep
{
    public const string Ending = ".collage";

    // The kinds of background.
    private const string Paper = "paper";
    private const string Scene = "scene";
    private const string Round = "round";

    // Words before the name of an item.
    private const string Faded = "faded ";
    private const string Shadow = "shadow ";
    private const string Spot = "spot ";

    private const int JpegQuality = 88;

    /// <summary>The opacity of the white veil over the backdrop of a scene, which sets the figures apart.</summary>
    private const byte SceneVeilAlpha = 80;

    /// <summary>The width of every collage, in the units of its file.</summary>
    private const float Width = 100;

    private const float CornerRadius = 11;

    /// <summary>The corner radius of a card, as a share of its size.</summary>
    private const float CardCorner = 0.16f;

    /// <summary>The size of a figure's picture relative to the size in the file. At the same size it would cut off the hair of grown-ups.</summary>
    private const float FigureRoom = 1.2f;

    private const float SpotStroke = 2.6f;
    private static readonly SKColor SpotColour = SKColor.Parse("#F0574F");

    private static readonly SKSizeI CardPixels = new(400, 320);
    private static readonly SKSizeI WordPixels = new(256, 256);
    private static readonly SKSizeI ScenePixels = new(1120, 627);

    public string Name => "collages";

    public int Version => 69;

    public ContentStage Stage => ContentStage.Collages;

    public string? JobOf(string file) => AssetFiles.IsSource(file, Ending) ? file : null;

    public void Run(ContentContext context)
    {
        var sheet = context.ReadSheet(context.File);
        var background = sheet.Inside.Find(static line => line.Name is Paper or Scene or Round);
        var size = background?.Name switch
        {
            Paper => CardPixels,
            Scene => ScenePixels,
            _ => WordPixels,
        };
        using var picture = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(size.Width / Width);
        if (background != null)
            DrawBackground(context, canvas, background, Width * size.Height / size.Width);
        foreach (var line in sheet.Inside.Where(line => line != background))
            DrawItem(context, canvas, line);

        // Scenes are opaque, so they can be smaller JPEG files.
        using var file = background?.Name == Scene ? picture.Encode(SKEncodedImageFormat.Jpeg, JpegQuality) : picture.Encode(SKEncodedImageFormat.Png, 100);
        PortraitStep.Add(context, AssetFiles.AssetOf(context.File, Ending), file.ToArray());
    }

    /// <summary>Draws the background, and clips all further items to its outline.</summary>
    private static void DrawBackground(ContentContext context, SKCanvas canvas, SheetEntry line, float height)
    {
        if (line.Name == Scene)
        {
            canvas.Save();
            canvas.Translate(Width / 2, height / 2);
            // Backdrops are twice as wide as high.
            DrawPicture(canvas, PictureOf(context, line, line.Text), height * 2);
            canvas.Restore();
            canvas.DrawColor(SKColors.White.WithAlpha(SceneVeilAlpha), SKBlendMode.SrcOver);
            return;
        }

        var corner = line.Name == Round ? Width / 2 : CornerRadius;
        canvas.ClipRoundRect(new SKRoundRect(SKRect.Create(Width, height), corner), antialias: true);
        canvas.DrawColor(ColourOf(line, line.Text), SKBlendMode.SrcOver);
    }

    /// <summary>Draws an item at its place, which is written as "x, y, size" or "x, y, size, degrees". A negative size mirrors it.</summary>
    private static void DrawItem(ContentContext context, SKCanvas canvas, SheetEntry line)
    {
        if (line.Name.StartsWith(Spot, StringComparison.Ordinal))
        {
            DrawSpots(context, canvas, line with { Name = line.Name[Spot.Length..] });
            return;
        }

        var numbers = line.Text.Split(',').Select(line.ParseNumber).ToArray();
        if (numbers is not [var x, var y, var size, ..])
            throw line.Fault("an item needs x, y, size and perhaps degrees");
        var name = line.Name;
        using var layer = new SKPaint { Color = SKColors.White };
        if (name.StartsWith(Faded, StringComparison.Ordinal))
        {
            name = name[Faded.Length..];
            layer.ColorFilter = FadedFilter();
        }
        else if (name.StartsWith(Shadow, StringComparison.Ordinal))
        {
            name = name[Shadow.Length..];
            layer.ColorFilter = LessonPicturePainter.ShadowFilter();
        }

        canvas.SaveLayer(layer);
        // Backdrops, which are named by their path, fill the picture and need round corners. Small pictures with a path do not reach the corners.
        if (name.Contains('/', StringComparison.Ordinal))
            canvas.ClipRoundRect(new SKRoundRect(SKRect.Create(Width, Width), CornerRadius), antialias: true);
        canvas.Translate(x, y);
        canvas.RotateDegrees(numbers.ElementAtOrDefault(3));
        canvas.Scale(MathF.Sign(size), 1);
        DrawContent(context, canvas, line, name, MathF.Abs(size));
        canvas.Restore();
    }

    /// <summary>Draws a pale item with ringed ovals in which it has its full colours.</summary>
    /// <param name="line">Its text is the place of the item and those of the ovals: "x, y, size | x, y, width, height | ...".</param>
    private static void DrawSpots(ContentContext context, SKCanvas canvas, SheetEntry line)
    {
        var cells = line.Text.Split('|', StringSplitOptions.TrimEntries);
        DrawItem(context, canvas, line with { Name = Faded + line.Name, Text = cells[0] });
        using var ring = new SKPaint { IsAntialias = true, Color = SpotColour, IsStroke = true, StrokeWidth = SpotStroke };
        foreach (var cell in cells.Skip(1))
        {
            if (cell.Split(',').Select(line.ParseNumber).ToArray() is not [var x, var y, var width, var height])
                throw line.Fault("a spot needs x, y, width and height");
            using var oval = new SKPath();
            oval.AddOval(SKRect.Create(x - width / 2, y - height / 2, width, height));
            canvas.Save();
            canvas.ClipPath(oval, antialias: true);
            DrawItem(context, canvas, line with { Text = cells[0] });
            canvas.Restore();
            canvas.DrawPath(oval, ring);
        }
    }

    /// <summary>Draws an item about the origin.</summary>
    private static void DrawContent(ContentContext context, SKCanvas canvas, SheetEntry line, string name, float size)
    {
        switch (name.Split(' '))
        {
            case ["disc", var colour]:
                using (var paint = new SKPaint { IsAntialias = true, Color = ColourOf(line, colour) })
                    canvas.DrawCircle(0, 0, size / 2, paint);
                break;
            case ["card", var colour]:
                using (var paint = new SKPaint { IsAntialias = true, Color = ColourOf(line, colour) })
                    canvas.DrawRoundRect(-size / 2, -size / 2, size, size, size * CardCorner, size * CardCorner, paint);
                break;
            case ["text", var text, var colour]:
                DrawText(context, canvas, text, ColourOf(line, colour), size);
                break;
            case [var figure, var pose]:
                DrawFigure(context, canvas, figure, pose, yaw: 0, size);
                break;
            case [var figure, var pose, var yaw, .. var looks]:
                DrawFigure(context, canvas, figure, pose, line.ParseNumber(yaw), size, looks);
                break;
            default:
                DrawPicture(canvas, PictureOf(context, line, name), size);
                break;
        }
    }

    /// <summary>A filter that makes a picture pale. It turns black into brown, because black hair would otherwise become a flat grey area.</summary>
    private static SKColorFilter FadedFilter()
    {
        const float Opacity = 0.5f;
        return SKColorFilter.CreateTable(
            Curve(static value => value * Opacity),
            Curve(static value => MathF.Pow(value, 0.42f)),
            Curve(static value => MathF.Pow(value, 0.57f)),
            Curve(static value => MathF.Pow(value, 0.7f)));

        static byte[] Curve(Func<float, float> change) =>
            [.. Enumerable.Range(0, byte.MaxValue + 1).Select(value => (byte)(change(value / (float)byte.MaxValue) * byte.MaxValue))];
    }

    private static byte[] PictureOf(ContentContext context, SheetEntry line, string name) =>
        LessonPictureStep.PictureOf(context, name) ?? throw line.Fault($"there is no picture \"{name}\"");

    /// <param name="looks">The name of the mouth, and those of the objects that keep their colours while the rest of the child gets pale.</param>
    private static void DrawFigure(ContentContext context, SKCanvas canvas, string figure, string pose, float yaw, float size, params string[] looks)
    {
        var mouth = Array.Find(looks, static look => look.StartsWith("Mouth", StringComparison.Ordinal));
        var posed = new PosedFigure(context, figure, pose, new FigureLook { Mouth = mouth, Bright = [.. looks.Where(look => look != mouth)] });
        const int Pixels = (int)(LessonPictureStep.FigureSize * FigureRoom);
        using var image = PortraitPainter.PaintImage(posed.Pieces(), yaw, null, Pixels, PaintedFigure.Metres * FigureRoom);
        // The additional room is above the head and beside the figure, so that the feet stay in their place.
        var ground = PortraitPainter.Project(Vector3.Zero, yaw, PaintedFigure.Metres).Y - 0.5f;
        canvas.Translate(0, -ground * size * (FigureRoom - 1));
        DrawPicture(canvas, image, size * FigureRoom);
    }

    private static SKColor ColourOf(SheetEntry line, string text) =>
        SKColor.TryParse(text, out var colour) ? colour : throw line.Fault($"\"{text}\" is no colour");

    private static void DrawText(ContentContext context, SKCanvas canvas, string text, SKColor colour, float size)
    {
        using var font = new PictureFont(context);
        using var path = font.Outline(text, size);
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.Translate(-path.TightBounds.MidX, -path.TightBounds.MidY);
        canvas.DrawPath(path, paint);
    }

    private static void DrawPicture(SKCanvas canvas, byte[] file, float size)
    {
        using var image = SKImage.FromEncodedData(file);
        DrawPicture(canvas, image, size);
    }

    /// <param name="size">The length of the picture's longer side.</param>
    private static void DrawPicture(SKCanvas canvas, SKImage image, float size)
    {
        var place = SKRect.Create(-size / 2, -size / 2, size, size).AspectFit(image.Info.Size);
        canvas.DrawImage(image, place, PictureScaling.Smooth);
    }
}
