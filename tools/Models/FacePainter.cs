using System;
using System.Numerics;
using GameEngine;
using SkiaSharp;

namespace WrenfoldTools.Models;

/// <summary>Draws the textures of eyes and mouths, which models show on patches.</summary>
internal static class FacePainter
{
    private const int Width = 384;
    private const int Height = 192;
    private const float LineWidth = 9;
    private const float MaxTeethHeight = 14;
    private const float CheekRadius = 46;

    /// <summary>The distance of the centre of a cheek from the nearer side of the texture.</summary>
    private const float CheekMargin = 48;

    private static readonly SKColor Line = SKColor.Parse("#57202A");
    private static readonly SKColor Throat = SKColor.Parse("#6E2230");
    private static readonly SKColor Tongue = SKColor.Parse("#F2838A");
    private static readonly SKColor Cheek = SKColor.Parse("#FF6F6F");

    /// <summary>The texture coordinates of a point in <see cref="Eye"/> that has the plain dark colour.</summary>
    public static Vector2 DarkOfEye { get; } = new(0.74f, 0.64f);

    /// <summary>Draws a mouth between two red cheeks.</summary>
    public static byte[] Mouth(MouthFrame frame)
    {
        using var picture = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(picture))
        {
            canvas.Clear(SKColors.Transparent);
            DrawCheek(canvas, CheekMargin, frame);
            DrawCheek(canvas, Width - CheekMargin, frame);
            DrawMouth(canvas, frame);
        }

        using var file = picture.Encode(SKEncodedImageFormat.Png, 100);
        return TextureFile.Write(file.ToArray());
    }

    /// <summary>Draws a dark oval with two highlights, an iris that takes the eye colour, and a thin white rim below that sets it off from dark skin.</summary>
    public static byte[] Eye()
    {
        const int Columns = 96;
        const int Rows = 128;
        using var picture = new SKBitmap(new SKImageInfo(Columns, Rows, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
            {
                var place = new Vector2((column + 0.5f) / Columns * 2 - 1, 1 - (row + 0.5f) / Rows * 2);
                picture.SetPixel(column, row, PixelColour.Of(EyeColourAt(place)));
            }

        using var file = picture.Encode(SKEncodedImageFormat.Png, 100);
        return TextureFile.Write(file.ToArray());
    }

    /// <summary>The colour of the eye's texture at a point, with coordinates from -1 to 1.</summary>
    private static Vector4 EyeColourAt(Vector2 place)
    {
        // The dark oval is raised, so that the rim shows only below it. Both sizes are shares of the texture.
        const float DarkWidth = 0.99f;
        const float DarkHeight = 0.93f;
        const float DarkRise = 0.09f;
        var point = (place - new Vector2(0, DarkRise)) / new Vector2(DarkWidth, DarkHeight);
        var rim = 1 - SoftOval(point, Vector2.Zero, Vector2.One, 0.04f);
        var iris = SoftOval(point, new Vector2(0, -0.34f), new Vector2(0.8f, 0.66f), 0.6f) * SoftOval(point, Vector2.Zero, new Vector2(0.86f), 0.12f);
        var highlights = MathF.Max(
            SoftOval(point, new Vector2(-0.26f, 0.42f), new Vector2(0.36f, 0.3f), 0.12f),
            SoftOval(point, new Vector2(0.34f, -0.46f), new Vector2(0.16f, 0.13f), 0.3f) * 0.9f);
        var colour = Vector3.Lerp(new Vector3(0.16f, 0.12f, 0.19f), Vector3.One, MathF.Max(iris * 0.92f, MathF.Max(highlights, rim)));
        // The alpha channel is the strength of the eye colour.
        return new Vector4(colour, iris * (1 - highlights));
    }

    private static void DrawCheek(SKCanvas canvas, float x, MouthFrame frame)
    {
        const float RestHeight = 62;
        const float RiseWithSmile = 10;
        var y = RestHeight - frame.Bend * RiseWithSmile;
        using var shade = SKShader.CreateRadialGradient(
            new SKPoint(x, y), CheekRadius, [Cheek.WithAlpha(105), Cheek.WithAlpha(80), Cheek.WithAlpha(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shade, IsAntialias = true };
        canvas.Save();
        canvas.Scale(1, 0.78f, x, y);
        canvas.DrawCircle(x, y, CheekRadius, paint);
        canvas.Restore();
    }

    private static void DrawMouth(SKCanvas canvas, MouthFrame frame)
    {
        // The place and size of a broad smile, and the limits of the other movements.
        const float MiddleY = 106;
        const float MaxHalfWidth = 60;
        const float MaxDrop = 64;
        const float MaxTiltDegrees = 14;
        var halfWidth = frame.Width * MaxHalfWidth;
        var bend = frame.Bend * halfWidth * 0.62f;
        var middle = new SKPoint(Width / 2f, MiddleY);
        canvas.Save();
        canvas.RotateDegrees(-frame.Tilt * MaxTiltDegrees, middle.X, middle.Y);
        var left = new SKPoint(middle.X - halfWidth, middle.Y - bend * 0.6f);
        var right = new SKPoint(middle.X + halfWidth, middle.Y - bend * 0.6f);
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
            var drop = frame.Opening * MaxDrop;
            outline.CubicTo(right.X + halfWidth * 0.06f, middle.Y + bend + drop, left.X - halfWidth * 0.06f, middle.Y + bend + drop, left.X, left.Y);
            outline.Close();
        }

        using var path = outline.Detach();
        if (frame.Opening > 0)
        {
            using var fill = new SKPaint { Color = Throat, IsAntialias = true };
            canvas.DrawPath(path, fill);
            canvas.Save();
            canvas.ClipPath(path, antialias: true);
            DrawTongueAndTeeth(canvas, frame, path.TightBounds, upperLip);
            canvas.Restore();
        }

        canvas.DrawPath(path, lip);
        canvas.Restore();
    }

    private static void DrawTongueAndTeeth(SKCanvas canvas, MouthFrame frame, SKRect mouth, SKPath upperLip)
    {
        if (frame.Tongue > 0)
        {
            using var tongue = new SKPaint { Color = Tongue, IsAntialias = true };
            canvas.DrawOval(mouth.MidX, mouth.Bottom + mouth.Height * (0.2f - 0.24f * frame.Tongue), mouth.Width * 0.34f, mouth.Height * 0.36f, tongue);
        }

        if (frame.Teeth > 0)
        {
            // The teeth are a stroke along the upper lip. The outline of the mouth clips its upper half.
            var height = LineWidth / 2 + MaxTeethHeight * MathF.Sqrt(frame.Teeth);
            using var teeth = new SKPaint
            {
                Color = SKColors.White,
                IsAntialias = true,
                IsStroke = true,
                StrokeWidth = height * 2,
                StrokeCap = SKStrokeCap.Round,
            };
            canvas.DrawPath(upperLip, teeth);
        }
    }

    /// <summary>1 inside an oval, 0 outside, and a gradient along its edge.</summary>
    /// <param name="softness">The width of the gradient, as a share of the radius.</param>
    private static float SoftOval(Vector2 point, Vector2 centre, Vector2 radius, float softness) =>
        Math.Clamp((1 - ((point - centre) / radius).Length()) / softness, 0, 1);
}
