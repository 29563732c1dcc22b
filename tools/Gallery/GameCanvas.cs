/*
 * Resizes the window to 1600 × 1000, sets a plate with a face into each corner of the game canvas,
 * and writes the viewing area and the bars on a sign. The local function at the end fills in that
 * text, once directly and again whenever the canvas raises its aspect ratio event. A cropped view
 * would cut into the plates, and a stretched one would distort the faces.
 */
using System.Numerics;
using GameEngine;
using Canvas = Tech.Engine.GameCanvas;

namespace Gallery;

/// <summary>The canvas on a screen with another aspect ratio, where black bars must fill the rest of the window.</summary>
public sealed class GameCanvas : ProgramScene
{
    private const float CornerSize = 132;

    protected override void Fill()
    {
        Window.Resize(1600, 1000);
        var colours = new[] { "#E8637A", "#5CC8F5", "#B79CF2", "#8FD15F" };
        for (var i = 0; i < 4; i++)
        {
            // The corners show at once whether the view is cropped or stretched.
            var corner = new Vector2(i % 2, i / 2);
            var plate = Stage.AddImage("Corner", 0, 0, CornerSize, CornerSize, InterfaceStage.Plate(colours[i]));
            Canvas.ParentToCanvas(plate.Transform, parentToMainContainer: true, worldPositionStays: false);
            plate.Kind = UiImageKind.Sliced;
            // Anchors and pivot get the same value, so the plate's own corner lies on that corner
            // of its parent: i = 2 gives (0, 1), the upper left.
            plate.UiRect.AnchorMin = corner;
            plate.UiRect.AnchorMax = corner;
            plate.UiRect.Pivot = corner;
            plate.UiRect.AnchoredPosition = Vector2.Zero;
            Stage.AddImage("Face", 0, 4, 92, 92, InterfaceStage.Face(), plate.Transform);
        }

        var sign = Stage.AddImage("Sign", 0, 290, 600, 110, InterfaceStage.Plate("#FFFFFF"));
        sign.Kind = UiImageKind.Sliced;
        var text = Stage.AddText("", 0, 5, 560, 90, 28, sign.Transform);
        Canvas.OnEnforceAspectRatio += Measure;
        Measure();

        void Measure()
        {
            var area = Canvas.PixelViewingArea;
            text.Text = $"{area.Width:0} × {area.Height:0} of {Window.Width} × {Window.Height} pixels\nbars: {area.X:0} beside, {area.Y:0} above and below";
        }
    }
}
