/*
 * Builds a canvas with its own camera, scaler and pointer handling for pictures of the interface,
 * and paints the sprites for it in code. The constructor sets up the scene objects, and AddImage
 * and AddText both go through Add, which places an element under its parent. Plate, Face and Dots
 * hand Paint a function that gives a colour for each point. Those functions measure a distance to
 * a shape, turn it into opacity with Cover, and lay the layers on each other with Over.
 */
using System;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>A canvas of 1152 x 784 before a camera of its own, and small pictures to put on it.</summary>
internal sealed class InterfaceStage
{
    public static readonly Color Ink = Color.FromHex("#3A4A6B");

    public InterfaceStage(string background = "#DDF1FB")
    {
        Camera = new SceneObject("CanvasCamera").Add<Camera>();
        // Far below the origin, so that things standing near it stay out of this camera's view.
        Camera.Transform.Position = new Vector3(0, -5000, 0);
        Camera.Clear = CameraClear.Color;
        Camera.Background = Color.FromHex(background);
        Camera.Orthographic = true;
        Camera.Size = 55;
        Camera.FieldOfView = 57.62f;
        Canvas = new SceneObject("Canvas").Add<UiCanvas>();
        Canvas.Camera = Camera;
        Canvas.Mode = UiCanvasMode.Camera;
        Canvas.SceneObject.Add<UiRayCaster>();
        var scaler = Canvas.SceneObject.Add<UiScaler>();
        scaler.ScaleMode = UiScaleMode.WithScreenSize;
        scaler.MatchValue = 1;
        new SceneObject("EventSystem").Add<UiDispatcher>();
    }

    public Camera Camera { get; }

    public UiCanvas Canvas { get; }

    /// <summary>Adds an element with its middle at a point measured from the middle of its parent.</summary>
    public T Add<T>(string name, float x, float y, float width, float height, Transform? parent = null) where T : Component, new()
    {
        var thing = new SceneObject(name);
        var rect = thing.Add<UiRect>();
        // The parent is set before size and position, which are then measured within it. Without a
        // parent the element goes on the canvas.
        thing.Transform.SetParent(parent ?? Canvas.Transform, keepWorld: false);
        rect.Size = new Vector2(width, height);
        rect.AnchoredPosition = new Vector2(x, y);
        return thing.Add<T>();
    }

    public UiImage AddImage(string name, float x, float y, float width, float height, Sprite? sprite, Transform? parent = null)
    {
        var image = Add<UiImage>(name, x, y, width, height, parent);
        image.Sprite = sprite;
        return image;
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

    /// <summary>A soft plate that stands on a lip of a darker shade, to be stretched.</summary>
    public static Sprite Plate(string color, int radius = 28, int lip = 8)
    {
        var face = Color.FromHex(color);
        // Two corners and 8 pixels between them to stretch: a radius of 28 gives 64, and a lip of
        // 8 makes the texture 64 by 72.
        var size = radius * 2 + 8;
        var texture = Paint(size, size + lip, (x, y) =>
        {
            // The face is the same rounded square as the foot, moved up by the lip, so the foot
            // shows only below it.
            var top = Cover(Corner(x, y - lip, size, radius));
            var foot = Cover(Corner(x, y, size, radius));
            return Over(face.WithAlpha(top), (face * new Color(0.78f, 0.78f, 0.86f)).WithAlpha(foot));
        });
        // The lower border also takes in the lip, so stretching leaves it at its height: 36 and 28
        // of 72 rows are kept, and 8 stretch.
        return new Sprite(texture, new Rect(0, 0, size, size + lip), new Vector2(0.5f), 100, new Vector4(radius, radius + lip, radius, radius));
    }

    /// <summary>A round yellow face that looks to its right, so that a mirrored one is told from it.</summary>
    public static Sprite Face() => new(Paint(128, 128, static (x, y) =>
    {
        var picture = Color.FromHex("#FFC94D").WithAlpha(Cover(Distance(x, y, 64, 64) - 60));
        picture = Over(Color.FromHex("#FF9F7A").WithAlpha(Cover(Distance(x, y, 98, 50) - 11) * 0.7f), picture);
        // Scaling y by 0.8 makes the eye taller than wide: its middle lies at 62 / 0.8 = 77.5, and
        // it reaches 10 up and down but 8 sideways.
        picture = Over(Color.FromHex("#3A4A6B").WithAlpha(Cover(Distance(x, y * 0.8f, 62, 62) - 8)), picture);
        picture = Over(Color.FromHex("#3A4A6B").WithAlpha(Cover(Distance(x, y * 0.8f, 96, 62) - 8)), picture);
        picture = Over(Color.White.WithAlpha(Cover(Distance(x, y, 65, 82) - 3)), picture);
        picture = Over(Color.White.WithAlpha(Cover(Distance(x, y, 99, 82) - 3)), picture);
        // A ring of radius 16 and half width 3, of which the larger of both distances keeps only
        // the part below y = 50.
        var smile = MathF.Max(MathF.Abs(Distance(x, y, 79, 54) - 16) - 3, y - 50);
        return Over(Color.FromHex("#3A4A6B").WithAlpha(Cover(smile)), picture);
    }));

    /// <summary>Dots that repeat without a seam.</summary>
    public static Texture Dots() => Paint(32, 32, static (x, y) =>
        Over(Color.FromHex("#E8637A").WithAlpha(Cover(Distance(x, y, 16, 16) - 9)), Color.FromHex("#FFF3E0")));

    /// <summary>
    /// Colours are taken at the middle of each pixel, hence the 0.5, and nothing counts until Apply
    /// has run.
    /// </summary>
    private static Texture Paint(int width, int height, Func<float, float, Color> colorAt)
    {
        var texture = new Texture(width, height, "Painted");
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
                texture.SetPixel(x, y, colorAt(x + 0.5f, y + 0.5f));
        }

        texture.Apply();
        return texture;
    }

    private static float Distance(float x, float y, float toX, float toY) => Vector2.Distance(new Vector2(x, y), new Vector2(toX, toY));

    /// <summary>
    /// Distance to the edge of a rounded square from 0 to size, negative inside. With size 64 and
    /// radius 28, the point (64, 32) gives 0 and the corner (64, 64) about 11.6, which is outside.
    /// </summary>
    private static float Corner(float x, float y, float size, float radius)
    {
        var half = new Vector2(size / 2);
        var beyond = Vector2.Max(Vector2.Abs(new Vector2(x, y) - half) - half + new Vector2(radius), Vector2.Zero);
        return beyond.Length() - radius;
    }

    /// <summary>
    /// Fades over one pixel: 1 from half a pixel inside, 0.5 on the edge, 0 from half a pixel
    /// outside.
    /// </summary>
    private static float Cover(float distance) => Math.Clamp(0.5f - distance, 0, 1);

    private static Color Over(Color front, Color back)
    {
        var alpha = front.A + back.A * (1 - front.A);
        // The front's share of the joint opacity: 0.5 over 0.5 gives an alpha of 0.75 and a share
        // of two thirds. Where both are clear, the test avoids dividing by zero.
        Color mixed = Vector4.Lerp(back, front, alpha > 0 ? front.A / alpha : 0);
        return mixed.WithAlpha(alpha);
    }
}
