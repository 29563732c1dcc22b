using System;
using System.Globalization;
using System.Linq;
using SkiaSharp;
using WrenfoldTools.Content;
using WrenfoldTools.Models;

namespace WrenfoldTools.Lessons;

/// <summary>Draws a small picture from word pictures, posed children and letters on coloured paper, such as the card of a song.</summary>
/// <remarks>content/songs/README.md says how collages are written.</remarks>
public sealed class CollageStep : IContentStep
{
    private const string Folder = "assets/";
    private const string Ending = ".collage";
    private const string Paper = "paper";
    private const string Disc = "disc";
    private const string Text = "text";

    /// <summary>The size of the paper in the units of the file.</summary>
    private const int Width = 100;
    private const int Height = 80;
    private const int PixelsPerUnit = 4;
    private const float CornerRadius = 11;

    public string Name => "collages";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Compositions;

    public string? JobOf(string file) => file.StartsWith(Folder, StringComparison.Ordinal) && file.EndsWith(Ending, StringComparison.Ordinal) ? file : null;

    public void Run(ContentContext context)
    {
        var sheet = SheetEntry.Read(context, context.File);
        using var picture = new SKBitmap(new SKImageInfo(Width * PixelsPerUnit, Height * PixelsPerUnit, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(PixelsPerUnit);
        using var outline = new SKRoundRect(SKRect.Create(Width, Height), CornerRadius);
        canvas.ClipRoundRect(outline, antialias: true);
        canvas.DrawColor(ColourOf(sheet.Require(Paper), sheet[Paper]), SKBlendMode.SrcOver);
        foreach (var line in sheet.Inside.Where(static line => line.Name != Paper))
            Draw(context, canvas, line);

        using var file = picture.Encode(SKEncodedImageFormat.Png, 100);
        PortraitStep.Add(context, context.File[Folder.Length..^Ending.Length], file.ToArray());
    }

    private static void Draw(ContentContext context, SKCanvas canvas, SheetEntry line)
    {
        var numbers = line.Text.Split(',')
            .Select(static text => float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : float.NaN).ToArray();
        if (numbers is not [var x, var y, var size, ..] || numbers.Any(float.IsNaN))
            throw line.Fault("a thing needs x, y, size and perhaps degrees");
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(numbers.ElementAtOrDefault(3));
        switch (line.Name.Split(' '))
        {
            case [Disc, var colour]:
                using (var paint = new SKPaint { IsAntialias = true, Color = ColourOf(line, colour) })
                    canvas.DrawCircle(0, 0, size / 2, paint);
                break;
            case [Text, var text, var colour]:
                DrawText(context, canvas, text, ColourOf(line, colour), size);
                break;
            case [var figure, var pose]:
                DrawPicture(canvas, LessonPictureStep.Paint(context, figure, pose, yaw: 0).Picture, size);
                break;
            default:
                DrawPicture(canvas, LessonPictureStep.PictureOf(context, line.Name) ?? throw line.Fault($"there is no picture \"{line.Name}\""), size);
                break;
        }

        canvas.Restore();
    }

    private static SKColor ColourOf(SheetEntry line, string text) =>
        SKColor.TryParse(text, out var colour) ? colour : throw line.Fault($"\"{text}\" is no colour");

    private static void DrawText(ContentContext context, SKCanvas canvas, string text, SKColor colour, float size)
    {
        using var data = SKData.CreateCopy(context.Read("fonts/Fredoka-Bold.ttf"));
        using var face = SKTypeface.FromData(data);
        using var font = new SKFont(face, size);
        using var path = font.GetTextPath(text, SKPoint.Empty);
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.Translate(-path.TightBounds.MidX, -path.TightBounds.MidY);
        canvas.DrawPath(path, paint);
    }

    private static void DrawPicture(SKCanvas canvas, byte[] file, float size)
    {
        using var image = SKImage.FromEncodedData(file);
        var half = new SKSize(image.Width * size / 2, image.Height * size / 2);
        var longerSide = Math.Max(image.Width, image.Height);
        var place = new SKRect(-half.Width / longerSide, -half.Height / longerSide, half.Width / longerSide, half.Height / longerSide);
        canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }
}
