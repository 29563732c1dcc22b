using System.Numerics;
using GameEngine;

/// <summary>Scales a canvas with the part of the screen that its camera fills, not with the whole screen.</summary>
public sealed class CameraCanvasScaler : UiScaler
{
    protected override void ScaleWithScreen()
    {
        var size = new Vector2(Window.Width, Window.Height);
        if (Canvas is { Mode: UiCanvasMode.Camera, Camera: { } camera })
            size *= camera.Viewport.Size;
        SetScaleFactor(FactorFor(size));
        SetReferencePixelsPerUnit(ReferencePixelsPerUnit);
    }
}
