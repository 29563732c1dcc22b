using System.Numerics;
using GameEngine;

namespace Tech.Engine;

// Converts between world, screen and canvas coordinates.
public static partial class GameCanvas
{
    /// <summary>Not used at present.</summary>
    public static Vector2 GetPixelSizeOfRectTransform(UiRect rectTransform) =>
        CanvasResolution / new Vector2(CanvasWidth, CanvasHeight) * rectTransform.Rect.Size;

    /// <summary>Returns the scale at which an element of a certain size covers a fraction of the canvas.</summary>
    /// <param name="isUniform">Whether all axes get the scale at which the height fits.</param>
    public static Vector3 GetScaleAsPercentageOfCanvas(Vector2 size, float percentage, bool isUniform)
    {
        var height = CanvasHeight / size.Y * percentage;
        return isUniform ? new Vector3(height) : new Vector3(CanvasWidth / size.X * percentage, height, percentage);
    }

    /// <summary>Returns the point itself or, if it is behind the main camera, the nearest point in front of it.</summary>
    public static Vector3 CalculateWorldPosition(Vector3 position)
    {
        var camera = _mainCamera!.Transform;
        var offset = position - camera.Position;
        var depth = Vector3.Dot(camera.Forward, offset);
        // A little more than its depth, so that it ends up in front of the camera.
        const float ShareOfDepth = 1.01f;
        return depth > 0 ? position : position - camera.Forward * depth * ShareOfDepth;
    }

    /// <summary>Converts a world position to a screen point. It is exact only if the view fills the whole screen.</summary>
    public static Vector2 WorldToScreen(Vector3 worldPos) =>
        ScreenToRenderTextureCoords(Flat(_mainCamera!.WorldToScreen(CalculateWorldPosition(worldPos))));

    public static Vector2 ScreenToRenderTextureCoords(Vector2 pos) => pos * FullViewPort.Size;

    /// <summary>Converts a screen point to a point in a rectangle, which defaults to the whole canvas.</summary>
    public static Vector2 ScreenToCanvas(Vector2 screenPos, UiRect? canvasRect = null) =>
        (canvasRect ?? CanvasRectTransform).ScreenToLocal(screenPos, CanvasCamera) ?? default;

    /// <summary>Converts the position of a canvas element to a screen point.</summary>
    /// <param name="pos">The element's world position; its depth is ignored.</param>
    public static Vector2 CanvasToScreen(Vector3 pos) => Flat(CanvasCamera.WorldToScreen(pos with { Z = 0 }));

    /// <summary>Converts a world position, as seen by the main camera, to a canvas point relative to the canvas's pivot.</summary>
    public static Vector2 WorldToCanvas(Vector3 position) =>
        (Flat(_mainCamera!.WorldToViewport(position)) - CanvasRectTransform.Pivot) * CanvasRectTransform.SizeDelta;

    /// <summary>Whether the main camera sees a world position at least at a certain distance from the canvas's edges.</summary>
    /// <param name="margin">In canvas units. A negative one widens the canvas.</param>
    public static bool IsOnCanvas(Vector3 position, float margin)
    {
        var viewport = _mainCamera!.WorldToViewport(position);
        return viewport.Z > 0
            && float.Abs(viewport.X - 0.5f) * CanvasWidth < CanvasWidth / 2 - margin
            && float.Abs(viewport.Y - 0.5f) * CanvasHeight < CanvasHeight / 2 - margin;
    }

    private static Vector2 Flat(Vector3 point) => new(point.X, point.Y);
}
