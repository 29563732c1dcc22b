using System.Numerics;
using GameEngine;
using Canvas = Tech.Engine.GameCanvas;

namespace Gallery;

/// <summary>Marks that the final camera draws before, after and over the interface, on a wide screen. Each must cover those with fewer dots.</summary>
public sealed class Composition : ProgramScene
{
    /// <summary>The size of a mark, in pixels.</summary>
    private const int MarkSize = 320;

    /// <summary>The distance of a mark from the one before, in pixels.</summary>
    private const int Step = MarkSize * 3 / 4;

    private static readonly Vector2 WindowSize = new(2000, 1000);

    /// <summary>The middle of the first mark, in pixels.</summary>
    private static readonly Vector2 Middle = new(640, 560);

    protected override void Fill()
    {
        Canvas.IsFullScreen = true;
        Window.Resize((int)WindowSize.X, (int)WindowSize.Y);
        var camera = FinalCamera.Instance!;
        var before = Mark("#E8637A", 1);
        var after = Mark("#8FD15F", 3);
        var over = Mark("#B79CF2", 4);
        camera.PreRender += () => Draw(before, 0);
        camera.PostRender += () => Draw(after, 2);
        camera.OverlayRender += () => Draw(over, 3);

        var unitsPerPixel = Canvas.ReferenceResolution.Y / WindowSize.Y;
        var size = MarkSize * unitsPerPixel;
        var plate = Stage.AddImage("Interface", 0, 0, size, size, new Sprite(Mark("#FFC94D", 2)));
        Canvas.ParentToCanvas(plate.Transform, parentToMainContainer: true, worldPositionStays: false);
        plate.UiRect.AnchoredPosition = (Middle + new Vector2(Step, 0) - WindowSize / 2) * unitsPerPixel;
    }

    private static Texture Mark(string colour, int dots) => Picture.Draw(MarkSize, MarkSize, canvas =>
    {
        using var plate = Picture.Paint(colour);
        using var dot = Picture.Paint("#FFFFFF");
        const int Radius = MarkSize / 2;
        canvas.DrawCircle(Radius, Radius, Radius - 2, plate);
        for (var i = 0; i < dots; i++)
            canvas.DrawCircle(Radius + (i - (dots - 1) / 2f) * 50, 240, 16, dot);
    });

    /// <summary>Draws a mark into the frame, further to the right for each place.</summary>
    private static void Draw(Texture mark, int place)
    {
        Gpu.Target = Canvas.RenderTexture;
        Gpu.SetPixelMatrix(0, Window.Width, 0, Window.Height);
        Gpu.DrawTexture(new Rect(Middle.X - MarkSize / 2 + place * Step, Middle.Y - MarkSize / 2, MarkSize, MarkSize), mark);
        Gpu.Target = null;
    }
}
