/*
 * Builds the same panel twice, each with its own stage and camera, and gives each camera one half
 * of the window. Build then sets the projection, the only intended difference apart from
 * background and caption. Any shift or change of size between the halves therefore comes from the
 * projection.
 */
using GameEngine;

namespace Gallery;

/// <summary>A canvas in orthographic and in perspective projection, side by side. Both must look alike.</summary>
public sealed class InterfacePerspective : GalleryScene
{
    public override void Build()
    {
        AddPanel(0).Camera.Orthographic = true;
        AddPanel(0.5f).Camera.Orthographic = false;
    }

    private static InterfaceStage AddPanel(float left)
    {
        // The left edge also tells the panels apart: 0 is the orthographic one, 0.5 the one in
        // perspective.
        var stage = new InterfaceStage(left > 0 ? "#E3F4DA" : "#DDF1FB");
        stage.Camera.Viewport = new Rect(left, 0, 0.5f, 1);
        stage.AddImage("plate", 0, 120, 420, 300, InterfaceStage.Plate("#FFFFFF")).Kind = UiImageKind.Sliced;
        stage.AddImage("face", 0, 130, 180, 180, InterfaceStage.Face());
        var button = stage.AddImage("button", 0, -160, 300, 96, InterfaceStage.Plate("#5CC8F5"));
        button.Kind = UiImageKind.Sliced;
        stage.AddText(left > 0 ? "perspective" : "orthographic", 0, -156, 280, 60, 32).Color = Color.White;
        return stage;
    }
}
