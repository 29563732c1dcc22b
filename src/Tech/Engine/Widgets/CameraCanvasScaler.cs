using System.Numerics;
using GameEngine;

/// <summary>Scales a canvas with the part of the screen that its camera fills, not with the whole screen.</summary>
public sealed class CameraCanvasScaler : UiScaler
{
    protected override Vector2 ScreenSize => Canvas is { Mode: UiCanvasMode.Camera, Camera: { } camera }
        ? base.ScreenSize * camera.Viewport.Size
        : base.ScreenSize;
}
