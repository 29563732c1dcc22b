using System;
using System.IO;
using GameEngine;
using SkiaSharp;
using WrenfoldTools.Content;
using WrenfoldTools.Models;

namespace WrenfoldTools.Books;

/// <summary>Paints the backdrops of books: the vector pictures of the stage, softened so that the figures stand out before them.</summary>
public sealed class BookBackdropStep : IContentStep
{
    /// <summary>The folder with the painted backdrops.</summary>
    public const string Painted = "Activities/BookParts/Backdrops/";

    /// <summary>The folder with the vector pictures of the backdrops.</summary>
    public const string Vectors = "assets/Activities/Common/Stage/Backdrops/";
    public const string VectorEnding = ".svg";

    /// <summary>The width in pixels. It is greater than that of a spread, so that enlarged pictures stay sharp.</summary>
    private const int PixelWidth = 1344;

    /// <summary>The blur of the whole backdrop, in pixels.</summary>
    private const float Blur = 1.6f;

    // The greatest opacities, from 0 to 255, of the haze over distant things, of the glow at the horizon, and of the shade in the corners.
    private const byte HazeAlpha = 58;
    private const byte GlowAlpha = 46;
    private const byte ShadeAlpha = 34;

    /// <summary>The height of the glow, down to which the haze is thickest, as a share of the picture's height from above.</summary>
    private const float Horizon = 0.6f;

    // The circle beyond which the shade in the corners is darkest: the height of its centre, as a share of the picture's height from above, its
    // radius as a share of the width, and the share of the radius at which the shade begins.
    private const float ShadeCentre = 0.4f;
    private const float ShadeRadius = 0.68f;
    private const float ShadeStart = 0.6f;

    /// <summary>The share by which the haze is lighter than the picture's mean colour.</summary>
    private const float HazeLightening = 0.2f;

    private const int WebpQuality = 90;

    private static readonly SKColor ShadeColour = new(30, 30, 70);

    public string Name => "book backdrops";

    public int Version => 22;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) =>
        file.StartsWith(Vectors, StringComparison.Ordinal) && file.EndsWith(VectorEnding, StringComparison.Ordinal) ? file : null;

    public void Run(ContentContext context)
    {
        using var vector = new VectorPicture(BackdropFlowers.Without(context.ReadText(context.File)));
        using var picture = SKImage.FromEncodedData(vector.Draw(PixelWidth / vector.Size.X, isPart: true));
        using var surface = SKSurface.Create(new SKImageInfo(picture.Width, picture.Height));
        var canvas = surface.Canvas;
        using var blur = SKImageFilter.CreateBlur(Blur, Blur, SKShaderTileMode.Clamp, null);
        using (var softened = new SKPaint { ImageFilter = blur })
            canvas.DrawImage(picture, 0, 0, softened);
        PaintAir(canvas, picture);
        using var painted = surface.Snapshot();
        using var file = painted.Encode(SKEncodedImageFormat.Webp, WebpQuality);
        PortraitStep.Add(context, Painted + Path.GetFileNameWithoutExtension(context.File), file.ToArray());
    }

    /// <summary>Covers the distance with haze of the picture's own colour, adds a glow at the horizon, and shades the corners.</summary>
    private static void PaintAir(SKCanvas canvas, SKImage picture)
    {
        var area = SKRect.Create(picture.Width, picture.Height);
        var haze = MeanColour(picture);
        Fill(SKShader.CreateLinearGradient(
            new SKPoint(0, 0),
            new SKPoint(0, area.Height),
            [haze.WithAlpha(HazeAlpha), haze.WithAlpha(HazeAlpha), haze.WithAlpha(0)],
            [0, Horizon, 1],
            SKShaderTileMode.Clamp));
        Fill(SKShader.CreateRadialGradient(
            new SKPoint(area.MidX, area.Height * Horizon),
            area.Width / 2,
            [SKColors.White.WithAlpha(GlowAlpha), SKColors.White.WithAlpha(0)],
            SKShaderTileMode.Clamp));
        Fill(SKShader.CreateRadialGradient(
            new SKPoint(area.MidX, area.Height * ShadeCentre),
            area.Width * ShadeRadius,
            [ShadeColour.WithAlpha(0), ShadeColour.WithAlpha(0), ShadeColour.WithAlpha(ShadeAlpha)],
            [0, ShadeStart, 1],
            SKShaderTileMode.Clamp));

        void Fill(SKShader shader)
        {
            using var paint = new SKPaint { Shader = shader };
            canvas.DrawRect(area, paint);
            shader.Dispose();
        }
    }

    /// <summary>The mean colour of a picture, a little lighter.</summary>
    private static SKColor MeanColour(SKImage picture)
    {
        using var pixel = new SKBitmap(new SKImageInfo(1, 1));
        using var canvas = new SKCanvas(pixel);
        canvas.DrawImage(picture, SKRect.Create(1, 1), PictureScaling.Smooth);
        var mean = pixel.GetPixel(0, 0);
        return new SKColor(Lighter(mean.Red), Lighter(mean.Green), Lighter(mean.Blue));

        static byte Lighter(byte value) => (byte)(value + (byte.MaxValue - value) * HazeLightening);
    }
}
