using System;
using System.Numerics;
using GameEngine;
using SkiaSharp;

namespace Gallery;

/// <summary>Creates textures, text labels and cameras for gallery scenes.</summary>
internal static class Picture
{
    /// <summary>The width of the gallery's window divided by its height.</summary>
    public const float Aspect = 1152f / 784;

    private const int LabelOrder = 100;

    public static Texture Draw(int width, int height, Action<SKCanvas> paint, string name = "Picture")
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
            paint(canvas);
        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return Texture.Decode(png.ToArray(), name);
    }

    public static SKPaint Paint(string colour) => new() { Color = SKColor.Parse(colour), IsAntialias = true };

    /// <summary>A white disc with a soft edge, for shadows and sparks.</summary>
    public static Texture Glow() => Draw(64, 64, static canvas =>
    {
        using var shade = SKShader.CreateRadialGradient(new SKPoint(32, 32), 32, [SKColors.White, SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shade };
        canvas.DrawRect(0, 0, 64, 64, paint);
    });

    /// <summary>Adds a line of text to the world, in front of other sprites.</summary>
    /// <param name="place">The position of the label's middle.</param>
    /// <param name="height">The height of the line in metres.</param>
    public static SpriteRenderer Label(string text, Vector3 place, float height, string colour = "#3A4A6B")
    {
        // The layout of the texture, in pixels.
        const int FontSize = 40;
        const int LineHeight = 56;
        const int Baseline = 42;
        const int Margin = 4;
        using var font = new SKFont(SKTypeface.FromFamilyName("DejaVu Sans", SKFontStyle.Bold), FontSize) { Edging = SKFontEdging.Antialias };
        using var paint = Paint(colour);
        var width = (int)font.MeasureText(text) + Margin * 2;
        var texture = Draw(width, LineHeight, canvas => canvas.DrawText(text, Margin, Baseline, SKTextAlign.Left, font, paint), text);
        var label = new SceneObject("Label " + text);
        label.Transform.Position = place;
        var renderer = label.Add<SpriteRenderer>();
        renderer.Sprite = new Sprite(texture, new Rect(0, 0, width, LineHeight), new Vector2(0.5f), LineHeight / height);
        renderer.SortingOrder = LabelOrder;
        return renderer;
    }

    /// <summary>Adds an orthographic main camera that looks along z.</summary>
    /// <param name="height">The height of the visible area in metres.</param>
    /// <param name="background">The background colour.</param>
    public static Camera FlatCamera(float height, string background = "#EAF4FC")
    {
        var cameraObject = new SceneObject("MainCamera") { Tag = "MainCamera" };
        cameraObject.Transform.Position = new Vector3(0, 0, -10);
        var camera = cameraObject.Add<Camera>();
        camera.Orthographic = true;
        camera.Size = height / 2;
        camera.Clear = CameraClear.Color;
        camera.Background = Color.FromHex(background);
        return camera;
    }

    /// <summary>Adds a main camera that looks at a point.</summary>
    public static Camera LookAtCamera(Vector3 from, Vector3 to, float fieldOfView = 34)
    {
        var cameraObject = new SceneObject("MainCamera") { Tag = "MainCamera" };
        cameraObject.Transform.Position = from;
        cameraObject.Transform.LookAt(to);
        var camera = cameraObject.Add<Camera>();
        camera.FieldOfView = fieldOfView;
        return camera;
    }
}
