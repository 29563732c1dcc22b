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
    private const float TeethHeight = 14;
    private const float CheekRadius = 46;

    /// <summary>The distance of the centre of a cheek from the nearer side of the texture.</summary>
    private const float CheekMargin = 48;

    private static readonly SKColor Line = SKColor.Parse("#57202A");
    private static readonly SKColor Throat = SKColor.Parse("#6E2230");
    private static readonly SKColor Tongue = SKColor.Parse("#F2838A");
    private static readonly SKColor Cheek = SKColor.Parse("#FF6F6F");

    /// <summary>The colour of the dark oval of an eye.</summary>
    private static readonly Vector3 EyeDark = new(0.16f, 0.12f, 0.19f);

    // The parts of an eye, relative to the dark oval. The iris is where IrisLight and IrisEdge overlap.
    private static readonly SoftOval EyeOutline = new(Vector2.Zero, Vector2.One, 0.04f);
    private static readonly SoftOval IrisLight = new(new Vector2(0, -0.34f), new Vector2(0.8f, 0.66f), 0.6f);
    private static readonly SoftOval IrisEdge = new(Vector2.Zero, new Vector2(0.86f), 0.12f);
    private static readonly SoftOval LargeHighlight = new(new Vector2(-0.26f, 0.42f), new Vector2(0.36f, 0.3f), 0.12f);
    private static readonly SoftOval SmallHighlight = new(new Vector2(0.34f, -0.46f), new Vector2(0.16f, 0.13f), 0.3f);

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
        // The lightness of the iris and of the small highlight, where that of the large one is 1.
        const float IrisLightness = 0.92f;
        const float SmallHighlightLightness = 0.9f;
        var rim = 1 - EyeOutline.At(point);
        var iris = IrisLight.At(point) * IrisEdge.At(point);
        var highlights = MathF.Max(LargeHighlight.At(point), SmallHighlight.At(point) * SmallHighlightLightness);
        var colour = Vector3.Lerp(EyeDark, Vector3.One, MathF.Max(iris * IrisLightness, MathF.Max(highlights, rim)));
        // The alpha channel is the strength of the eye colour.
        return new Vector4(colour, iris * (1 - highlights));
    }

    private static void DrawCheek(SKCanvas canvas, float x, MouthFrame frame)
    {
        const float RestHeight = 62;
        const float RiseWithSmile = 10;
        const float Flatness = 0.78f;
        SKColor[] fromCentre = [Cheek.WithAlpha(105), Cheek.WithAlpha(80), Cheek.WithAlpha(0)];
        float[] distances = [0, 0.45f, 1];
        var y = RestHeight - frame.Bend * RiseWithSmile;
        using var shade = SKShader.CreateRadialGradient(new SKPoint(x, y), CheekRadius, fromCentre, distances, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shade, IsAntialias = true };
        canvas.Save();
        canvas.Scale(1, Flatness, x, y);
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
        var middle = new SKPoint(Width / 2f, MiddleY);
        canvas.Save();
        canvas.RotateDegrees(-frame.Tilt * MaxTiltDegrees, middle.X, middle.Y);
        using var lip = new SKPaint
        {
            Color = Line,
            IsAntialias = true,
            IsStroke = true,
            StrokeWidth = LineWidth,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        var (outline, upperLip) = OutlineOf(middle, halfWidth, frame.Bend, frame.Opening * MaxDrop);
        using (outline)
        using (upperLip)
        {
            if (frame.Opening > 0)
                DrawInside(canvas, frame, outline, upperLip);
            canvas.DrawPath(outline, lip);
        }

        canvas.Restore();
    }

    private static void DrawInside(SKCanvas canvas, MouthFrame frame, SKPath outline, SKPath upperLip)
    {
        using var throat = new SKPaint { Color = Throat, IsAntialias = true };
        canvas.DrawPath(outline, throat);
        canvas.Save();
        canvas.ClipPath(outline, antialias: true);
        DrawTongueAndTeeth(canvas, frame, outline.TightBounds, upperLip);
        canvas.Restore();
    }

    /// <summary>Returns the outline of a mouth, and the upper lip alone. A closed mouth has only this line.</summary>
    /// <param name="bend">1 for a smile, and -1 for the opposite.</param>
    /// <param name="drop">The distance by which the lower lip has dropped.</param>
    private static (SKPath Outline, SKPath UpperLip) OutlineOf(SKPoint middle, float halfWidth, float bend, float drop)
    {
        // The depth of a smile as a share of half its width, and the heights of its corners and of its curve's control point as shares of its depth.
        const float SmileDepth = 0.62f;
        const float CornerRise = 0.6f;
        const float CurveDepth = 1.4f;
        // The distance by which the control points of the lower lip's curve lie outside the corners, as a share of half the width.
        const float LowerLipOverhang = 0.06f;
        var depth = bend * halfWidth * SmileDepth;
        var corner = new SKPoint(halfWidth, -depth * CornerRise);
        using var outline = new SKPathBuilder();
        outline.MoveTo(middle.X - corner.X, middle.Y + corner.Y);
        outline.QuadTo(middle.X, middle.Y + depth * CurveDepth, middle.X + corner.X, middle.Y + corner.Y);
        var upperLip = outline.Snapshot();
        if (drop > 0)
        {
            var lowerX = halfWidth * (1 + LowerLipOverhang);
            var lowerY = middle.Y + depth + drop;
            outline.CubicTo(middle.X + lowerX, lowerY, middle.X - lowerX, lowerY, middle.X - corner.X, middle.Y + corner.Y);
            outline.Close();
        }

        return (outline.Detach(), upperLip);
    }

    private static void DrawTongueAndTeeth(SKCanvas canvas, MouthFrame frame, SKRect mouth, SKPath upperLip)
    {
        if (frame.Tongue > 0)
        {
            // All are shares of the mouth's size. Before the tongue rises, its centre lies below the mouth, and only its top is visible.
            const float HalfWidth = 0.34f;
            const float HalfHeight = 0.36f;
            const float RestDepth = 0.2f;
            const float Rise = 0.24f;
            using var tongue = new SKPaint { Color = Tongue, IsAntialias = true };
            var y = mouth.Bottom + mouth.Height * (RestDepth - Rise * frame.Tongue);
            canvas.DrawOval(mouth.MidX, y, mouth.Width * HalfWidth, mouth.Height * HalfHeight, tongue);
        }

        if (frame.Teeth > 0)
        {
            // The teeth are a stroke along the upper lip. The outline of the mouth clips its upper half.
            var height = LineWidth / 2 + TeethHeight * MathF.Sqrt(frame.Teeth);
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

    /// <summary>An oval with a gradient along its edge.</summary>
    /// <param name="Softness">The width of the gradient, as a share of the radius.</param>
    private readonly record struct SoftOval(Vector2 Centre, Vector2 Radius, float Softness)
    {
        /// <summary>Returns 1 inside the oval, 0 outside, and a value in between on its edge.</summary>
        public float At(Vector2 point) => Math.Clamp((1 - ((point - Centre) / Radius).Length()) / Softness, 0, 1);
    }
}
