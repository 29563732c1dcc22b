using System.Numerics;
using GameEngine;

namespace Tech.Engine;

/// <summary>Turns places of the world, the screen and the canvas into each other.</summary>
public static partial class GameCanvas
{
    public static Vector2 GetPixelSizeOfRectTransform(UiRect rectTransform) =>
        CanvasResolution / new Vector2(CanvasWidth, CanvasHeight) * rectTransform.Rect.Size;

    /// <summary>The scale at which something of a size takes a share of the canvas.</summary>
    /// <param name="isUniform">Whether the height alone decides.</param>
    public static Vector3 GetScaleAsPercentageOfCanvas(Vector2 size, float percentage, bool isUniform)
    {
        var height = CanvasHeight / size.Y * percentage;
        return isUniform ? new Vector3(height) : new Vector3(CanvasWidth / size.X * percentage, height, percentage);
    }

    /// <summary>The point itself, or for one behind the main camera the nearest that lies before it.</summary>
    public static Vector3 CalculateWorldPosition(Vector3 position)
    {
        var eye = _mainCamera!.Transform;
        var way = position - eye.Position;
        var ahead = Vector3.Dot(eye.Forward, way);
        return ahead > 0 ? position : eye.Position + way - eye.Forward * ahead * 1.01f;
    }

    public static Vector2 WorldToScreen(Vector3 worldPos) =>
        ScreenToRenderTextureCoords(Flat(_mainCamera!.WorldToScreen(CalculateWorldPosition(worldPos))));

    public static Vector2 ScreenToRenderTextureCoords(Vector2 pos) => pos * FullViewPort.Size;

    /// <summary>The point of a rectangle that lies under a point of the screen; of the whole canvas, if none is given.</summary>
    public static Vector2 ScreenToCanvas(Vector2 screenPos, UiRect? canvasRect = null) =>
        (canvasRect ?? CanvasRectTransform).ScreenToLocal(screenPos, CanvasCamera) ?? default;

    /// <summary>Where the canvas camera shows an element.</summary>
    /// <param name="pos">The place of the element in the world; its depth does not matter.</param>
    public static Vector2 CanvasToScreen(Vector3 pos) => Flat(CanvasCamera.WorldToScreen(pos with { Z = 0 }));

    /// <summary>The point of the canvas, from its pivot, over what the main camera sees.</summary>
    public static Vector2 WorldToCanvas(Vector3 position) =>
        (Flat(_mainCamera!.WorldToViewport(position)) - CanvasRectTransform.Pivot) * CanvasRectTransform.SizeDelta;

    private static Vector2 Flat(Vector3 point) => new(point.X, point.Y);
}
