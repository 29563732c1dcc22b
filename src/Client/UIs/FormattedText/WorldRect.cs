/*
 * Keeps the four corners of a text box in world space and projects them through a camera, so that
 * a pointer can be tested against the box in screen coordinates.
 */
using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.UIs.FormattedText;

/// <summary>The world-space rectangle around a run of text characters.</summary>
public readonly record struct WorldRect(Vector3 TopLeft, Vector3 TopRight, Vector3 BottomLeft, Vector3 BottomRight)
{
    private const float Depth = 0.05f;

    public Vector3 Centre => (BottomLeft + TopRight) / 2;

    public Vector3 Size => new(Vector3.Distance(BottomLeft, BottomRight), Vector3.Distance(BottomRight, TopRight), Depth);

    public Rect ToScreenRect(bool useCanvasCamera)
    {
        var camera = useCanvasCamera ? GameCanvas.CanvasCamera : GameCamera.VirtualCameraRender;
        var left = camera.WorldToScreen(BottomLeft);
        var right = camera.WorldToScreen(BottomRight);
        // Width comes from the bottom edge and height from the right edge, so the result fits only
        // a box that appears upright on screen.
        return new Rect(left.X, left.Y, right.X - left.X, camera.WorldToScreen(TopRight).Y - right.Y);
    }
}
