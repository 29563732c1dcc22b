using System.Numerics;
using GameEngine;
using SkiaSharp;

namespace Gallery;

/// <summary>A canvas of 1152 x 784 with its own camera, and sprites for the elements on it.</summary>
internal sealed class InterfaceStage
{
    public static readonly Color Ink = Color.FromHex("#3A4A6B");

    public InterfaceStage(string background = "#DDF1FB")
    {
        Camera = AddCanvasCamera(CameraClear.Color);
        Camera.Background = Color.FromHex(background);
        Canvas = new SceneObject("Canvas").Add<UiCanvas>();
        Canvas.Camera = Camera;
        Canvas.Mode = UiCanvasMode.Camera;
        Canvas.SceneObject.Add<UiRayCaster>();
        var scaler = Canvas.SceneObject.Add<UiScaler>();
        scaler.ScaleMode = UiScaleMode.WithScreenSize;
        scaler.MatchValue = 1;
        new SceneObject("EventSystem").Add<UiDispatcher>();
    }

    /// <summary>Uses an existing canvas.</summary>
    public InterfaceStage(UiCanvas canvas)
    {
        Canvas = canvas;
        Camera = canvas.Camera!;
    }

    public Camera Camera { get; }

    public UiCanvas Canvas { get; }

    /// <summary>Adds the camera of a canvas far below the world, where nothing else is. The program's first scene has it in the same place.</summary>
    public static Camera AddCanvasCamera(CameraClear clear)
    {
        const float HeightMetres = -5000;
        var camera = new SceneObject("CanvasCamera").Add<Camera>();
        camera.Transform.Position = new Vector3(0, HeightMetres, 0);
        camera.Clear = clear;
        camera.Orthographic = true;
        return camera;
    }

    /// <summary>Adds an element. Its position is that of its middle, relative to the middle of its parent.</summary>
    public T Add<T>(string name, float x, float y, float width, float height, Transform? parent = null) where T : Component, new()
    {
        var sceneObject = new SceneObject(name);
        var rect = sceneObject.Add<UiRect>();
        sceneObject.Transform.SetParent(parent ?? Canvas.Transform, keepWorld: false);
        rect.Size = new Vector2(width, height);
        rect.AnchoredPosition = new Vector2(x, y);
        return sceneObject.Add<T>();
    }

    public UiImage AddImage(string name, float x, float y, float width, float height, Sprite? sprite, Transform? parent = null)
    {
        var image = Add<UiImage>(name, x, y, width, height, parent);
        image.Sprite = sprite;
        return image;
    }

    /// <summary>Covers the whole canvas with a colour, which hides the world behind it.</summary>
    public void AddBackground(string colour = "#DDF1FB")
    {
        var back = AddImage("Back", 0, 0, 0, 0, null);
        back.Color = Color.FromHex(colour);
        back.UiRect.AnchorMin = Vector2.Zero;
        back.UiRect.AnchorMax = Vector2.One;
    }

    public UiText AddText(string text, float x, float y, float width, float height, float size = 24, Transform? parent = null)
    {
        var label = Add<UiText>("Label", x, y, width, height, parent);
        label.Text = text;
        label.FontSize = size;
        label.Color = Ink;
        label.Alignment = UiAlignment.MiddleCentre;
        label.TakesPointer = false;
        return label;
    }

    /// <summary>A rounded rectangle with a darker lower edge, for sliced images.</summary>
    public static Sprite Plate(string colour, int radius = 28)
    {
        const int Lip = 8;
        const int Middle = 8;
        var size = radius * 2 + Middle;
        var texture = Picture.Draw(size, size + Lip, canvas =>
        {
            using var face = Picture.Paint(colour);
            using var shade = Picture.Paint("#40204A90");
            canvas.DrawRoundRect(0, Lip, size, size, radius, radius, face);
            canvas.DrawRoundRect(0, Lip, size, size, radius, radius, shade);
            canvas.DrawRoundRect(0, 0, size, size, radius, radius, face);
        });
        return new Sprite(texture, new Rect(0, 0, size, size + Lip), new Vector2(0.5f), 100, new Vector4(radius, radius + Lip, radius, radius));
    }

    /// <summary>A round yellow face that looks to one side, so that a mirrored one looks different.</summary>
    public static Sprite Face() => new(Picture.Draw(128, 128, static canvas =>
    {
        using var skin = Picture.Paint("#FFC94D");
        using var cheek = Picture.Paint("#FFAC6E");
        using var ink = Picture.Paint("#3A4A6B");
        using var white = Picture.Paint("#FFFFFF");
        canvas.DrawCircle(64, 64, 60, skin);
        canvas.DrawCircle(98, 78, 11, cheek);
        foreach (var x in new[] { 62, 96 })
        {
            canvas.DrawOval(x, 50, 8, 10, ink);
            canvas.DrawCircle(x + 3, 46, 3, white);
        }

        ink.IsStroke = true;
        ink.StrokeWidth = 6;
        ink.StrokeCap = SKStrokeCap.Round;
        canvas.DrawArc(new SKRect(63, 58, 95, 90), 15, 150, false, ink);
    }));

    /// <summary>A pattern of dots that can be tiled.</summary>
    public static Texture Dots() => Picture.Draw(32, 32, static canvas =>
    {
        using var dot = Picture.Paint("#E8637A");
        canvas.Clear(SKColor.Parse("#FFF3E0"));
        canvas.DrawCircle(16, 16, 9, dot);
    });
}
