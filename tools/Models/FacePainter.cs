using System;
using System.Numerics;
using GameEngine;
using SkiaSharp;

namespace WrenfoldTools.Models;

/// <summary>Draws the eyes and mouths that lie on faces as patches.</summary>
internal static class FacePainter
{
    private const int Width = 384;
    private const int Height = 192;
    private const float LineWidth = 9;
    private const float TeethPixels = 14;

    private static readonly SKColor Line = SKColor.Parse("#57202A");
    private static readonly SKColor Throat = SKColor.Parse("#6E2230");
    private static readonly SKColor Tongue = SKColor.Parse("#F2838A");
    private static readonly SKColor Cheek = SKColor.Parse("#FF6F6F");

    /// <summary>The texture coordinates of a spot in <see cref="Eye"/> that is plain dark.</summary>
    public static Vector2 DarkOfEye { get; } = new(0.74f, 0.64f);

    /// <summary>A mouth between two red cheeks.</summary>
    public static byte[] Mouth(MouthFrame frame)
    {
        using var picture = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(picture))
        {
            // Clear pixels keep the colour of their neighbours, so that no dark rim shows between them.
            canvas.Clear(Cheek.WithAlpha(0));
            DrawCheek(canvas, 48, frame);
            DrawCheek(canvas, Width - 48, frame);
            DrawMouth(canvas, frame);
        }

        using var file = picture.Encode(SKEncodedImageFormat.Png, 100);
        return TextureFile.Write(file.ToArray());
    }

    /// <summary>A dark oval with two highlights and an iris that takes the eye colour. A thin white rim sets it off against dark skin.</summary>
    public static byte[] Eye()
    {
        const int Columns = 96;
        const int Rows = 128;
        const float DarkShare = 0.88f;
        using var picture = new SKBitmap(new SKImageInfo(Columns, Rows, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
            {
                var at = new Vector2((column + 0.5f) / Columns * 2 - 1, 1 - (row + 0.5f) / Rows * 2) / DarkShare;
                var rim = 1 - Soft(at, Vector2.Zero, Vector2.One, 0.04f);
                // Only the glow has alpha, which says how far the colour of the eyes goes.
                var glow = Soft(at, new Vector2(0, -0.34f), new Vector2(0.8f, 0.66f), 0.6f) * Soft(at, Vector2.Zero, new Vector2(0.86f), 0.12f);
                var spark = MathF.Max(
                    Soft(at, new Vector2(-0.26f, 0.42f), new Vector2(0.36f, 0.3f), 0.12f),
                    Soft(at, new Vector2(0.34f, -0.46f), new Vector2(0.16f, 0.13f), 0.3f) * 0.9f);
                var colour = Vector3.Lerp(new Vector3(0.16f, 0.12f, 0.19f), Vector3.One, MathF.Max(glow * 0.92f, MathF.Max(spark, rim)));
                picture.SetPixel(column, row, new SKColor(Byte(colour.X), Byte(colour.Y), Byte(colour.Z), Byte(glow * (1 - spark))));
            }

        using var file = picture.Encode(SKEncodedImageFormat.Png, 100);
        return TextureFile.Write(file.ToArray());
    }

    private static void DrawCheek(SKCanvas canvas, float x, MouthFrame frame)
    {
        // They rise with a smile.
        var y = 62 - frame.Bend * 10;
        using var shade = SKShader.CreateRadialGradient(
            new SKPoint(x, y), 46, [Cheek.WithAlpha(105), Cheek.WithAlpha(80), Cheek.WithAlpha(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shade, IsAntialias = true };
        canvas.Save();
        canvas.Scale(1, 0.78f, x, y);
        canvas.DrawCircle(x, y, 46, paint);
        canvas.Restore();
    }

    private static void DrawMouth(SKCanvas canvas, MouthFrame frame)
    {
        var half = frame.Width * 60;
        var bend = frame.Bend * half * 0.62f;
        var middle = new SKPoint(Width / 2f, 106);
        canvas.Save();
        canvas.RotateDegrees(frame.Tilt * -14, middle.X, middle.Y);
        var left = new SKPoint(middle.X - half, middle.Y - bend * 0.6f);
        var right = new SKPoint(middle.X + half, middle.Y - bend * 0.6f);
        using var lip = new SKPaint
        {
            Color = Line,
            IsAntialias = true,
            IsStroke = true,
            StrokeWidth = LineWidth,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        using var outline = new SKPathBuilder();
        outline.MoveTo(left);
        outline.QuadTo(middle.X, middle.Y + bend * 1.4f, right.X, right.Y);
        using var upperLip = outline.Snapshot();
        if (frame.Opening > 0)
        {
            var drop = frame.Opening * 64;
            outline.CubicTo(right.X + half * 0.06f, middle.Y + bend + drop, left.X - half * 0.06f, middle.Y + bend + drop, left.X, left.Y);
            outline.Close();
        }

        using var path = outline.Detach();
        if (frame.Opening > 0)
        {
            using var fill = new SKPaint { Color = Throat, IsAntialias = true };
            canvas.DrawPath(path, fill);
            canvas.Save();
            canvas.ClipPath(path, antialias: true);
            DrawInside(canvas, frame, path.TightBounds, upperLip);
            canvas.Restore();
        }

        canvas.DrawPath(path, lip);
        canvas.Restore();
    }

    private static void DrawInside(SKCanvas canvas, MouthFrame frame, SKRect mouth, SKPath upperLip)
    {
        using var tongue = new SKPaint { Color = Tongue, IsAntialias = true };
        // The teeth are a stroke along the upper lip, of which the clip keeps the lower half.
        var teethHeight = LineWidth / 2 + TeethPixels * MathF.Sqrt(frame.Teeth);
        using var teeth = new SKPaint { Color = SKColors.White, IsAntialias = true, IsStroke = true, StrokeWidth = teethHeight * 2 };
        teeth.StrokeCap = SKStrokeCap.Round;
        if (frame.Tongue > 0)
            canvas.DrawOval(mouth.MidX, mouth.Bottom + mouth.Height * (0.2f - 0.24f * frame.Tongue), mouth.Width * 0.34f, mouth.Height * 0.36f, tongue);
        if (frame.Teeth > 0)
            canvas.DrawPath(upperLip, teeth);
    }

    private static float Soft(Vector2 at, Vector2 centre, Vector2 size, float softness) =>
        Math.Clamp((1 - ((at - centre) / size).Length()) / softness, 0, 1);

    private static byte Byte(float value) => (byte)MathF.Round(Math.Clamp(value, 0, 1) * 255);
}
