/*
 * Checks how GameCanvas fits its view into the window, converts positions, captures pictures and
 * restores what it changed. Tests that depend on the window size resize the window and then run
 * frames before they read the result. Captures, further canvases and viewport changes belong to a
 * scope and end with it. GameCanvas and Gpu are used through static members, so the test that sets
 * the render target resets it.
 */
using System;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class GameCanvasTests : HostTestBase
{
    [Theory]
    [InlineData(true, 1920, 1080, 0, 0, false)]
    [InlineData(true, 1024, 768, 0, 0, false)]
    [InlineData(true, 2000, 1000, 111.1f, 0, true)]
    [InlineData(true, 1000, 1000, 0, 125, true)]
    [InlineData(false, 1600, 1000, 65.3f, 0, false)]
    [InlineData(false, 1024, 768, 0, 35.6f, false)]
    [InlineData(false, 1152, 784, 0, 0, false)]
    public void GameCanvasFitsIntoTheScreenAndLeavesBarsWhereItCannotFillIt(bool isFullScreen, int width, int height, float barX, float barY, bool isLimited)
    {
        // On a full screen the view keeps any ratio from 4:3 to 16:9, and ScreenSizeLimited tells
        // that bars were needed: 2000 x 1000 leaves a width of 1000 * 16 / 9 = 1777.8 and two bars
        // of 111.1. In a window the ratio is fixed at 1152:784, so 1600 x 1000 leaves 1469.4 and
        // bars of 65.3, without the flag.
        GameCanvas.IsFullScreen = isFullScreen;
        Window.Resize(width, height);
        Frames(2);

        var area = GameCanvas.PixelViewingArea;
        Assert.Equal(barX, area.X, 0.1f);
        Assert.Equal(barY, area.Y, 0.1f);
        Assert.Equal(width - 2 * barX, area.Width, 0.1f);
        Assert.Equal(height - 2 * barY, area.Height, 0.1f);
        Assert.Equal(isLimited, GameCanvas.ScreenSizeLimited);
        // The texture covers the whole window, including the bars.
        Assert.Equal((width, height), (GameCanvas.RenderTexture.Width, GameCanvas.RenderTexture.Height));

        // The canvas fills the view and is as high as the reference size, whatever the screen.
        Assert.Equal(784, GameCanvas.CanvasHeight, 0.01f);
        Assert.Equal(784 * area.Width / area.Height, GameCanvas.CanvasWidth, 0.05f);
        Assert.Equal(area.Height / 784, GameCanvas.RenderScale, 0.001f);
    }

    [Fact]
    public void GameCanvasConvertsBetweenCanvasScreenAndWorldPositions()
    {
        Window.Resize(1600, 1000);
        var element = new SceneObject("Element").Add<UiRect>();
        GameCanvas.ParentToCanvas(element.Transform, parentToMainContainer: false, worldPositionStays: false);
        // The reference size is 1152 x 784, so this is the lower right corner, measured from the
        // centre.
        element.AnchoredPosition = new Vector2(576, -392);
        Frames(3);

        var corner = GameCanvas.CanvasToScreen(element.Transform.Position);
        AssertNear(new Vector2(1600 - 65.3f, 0), corner);
        AssertNear(element.AnchoredPosition, GameCanvas.ScreenToCanvas(corner));
        // Canvas units become pixels by the render scale, here 1000 / 784 = 1.28, so the offset is
        // about (-128, 64) pixels.
        var beside = corner + new Vector2(-100, 50) * GameCanvas.RenderScale;
        AssertNear(new Vector2(-100, 50), GameCanvas.ScreenToCanvas(beside, element));

        var atRightEdge = Camera.Main!.ViewportToWorld(new Vector3(1, 0.5f, 10));
        AssertNear(new Vector2(576, 0), GameCanvas.WorldToCanvas(atRightEdge));
    }

    [Fact]
    public void GameCanvasMovesPointsBehindTheCameraInFrontOfIt()
    {
        var eye = Camera.Main!;
        var behind = eye.Transform.Position + new Vector3(3, 0, -10);
        Assert.True(Vector3.Dot(GameCanvas.CalculateWorldPosition(behind) - eye.Transform.Position, eye.Transform.Forward) > 0);
        // The eye's own position is neither in front nor behind and comes back unchanged.
        Assert.Equal(eye.Transform.Position, GameCanvas.CalculateWorldPosition(eye.Transform.Position));
    }

    [Fact]
    public void GameCanvasRevertsTheChangesOfADeletedScope()
    {
        var scope = new EmptyScope();
        var before = GameCanvas.CanvasCamera.Viewport;
        GameCanvas.SetCanvasCameraRect(new Rect(0, 0, 0.5f, 1), scope);
        var capture = GameCanvas.CaptureToRenderTexture(scope, "Picture", captureCommonUI: true, shader: null, layermask: -1);
        var canvas = GameCanvas.CreateCanvas(scope);
        // One deletion must undo all three changes: the viewport, the capture and the canvas.
        scope.Delete();
        Assert.Equal(before, GameCanvas.CanvasCamera.Viewport);
        Assert.True(capture.IsReleased);
        Assert.False(canvas.Exists());
    }

    [Fact]
    public void GameCanvasIsCapturedInTheSizeOfTheScreen()
    {
        Window.Resize(800, 600);
        Frames(2);
        var picture = GameCanvas.CaptureToRenderTexture(new EmptyScope(), "Picture", layermask: -1).RenderTexture!;
        Assert.Equal(("Picture", 800, 600), (picture.Name, picture.Width, picture.Height));
        // The capture must not leave the camera drawing into the picture.
        Assert.Same(GameCanvas.RenderTexture, GameCanvas.CanvasCamera.Target);
    }

    [Fact]
    public void GameCanvasReleasesACaptureAtOnceIfItsScopeIsDeleted()
    {
        var scope = new EmptyScope();
        scope.Delete();
        // No later deletion of the scope would release this capture, so it has to happen at once.
        Assert.True(GameCanvas.CaptureToRenderTexture(scope, "Late", -1).IsReleased);
    }

    [Fact]
    public void FurtherCanvasIsDrawnByTheCameraOfTheGameCanvas()
    {
        var canvas = GameCanvas.CreateCanvas(new EmptyScope());
        Assert.Equal(GameCanvas.Canvas.Mode, canvas.Mode);
        Assert.Equal(GameCanvas.CanvasCamera, canvas.Camera);
    }

    [Fact]
    public void GameCanvasRestoresTheRenderTargetAfterAFailedOverlay()
    {
        var target = new RenderTexture(8, 8);
        Gpu.Target = target;
        var painter = new FailingPainter();
        Assert.Throws<InvalidOperationException>(() => GameCanvas.PaintOverlay(painter, new Rect(0, 0, 1, 1)));
        // The painter notes the target while it draws, because after the exception the old one is
        // back.
        Assert.Same(GameCanvas.OverlayRenderTexture, painter.Target);
        Assert.Same(target, Gpu.Target);
        Gpu.Target = null;
    }

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.5f, $"{actual} instead of {expected}");

    private sealed class FailingPainter : IOverlayPainter
    {
        public RenderTexture? Target { get; private set; }

        public void DrawOverlay()
        {
            Target = Gpu.Target;
            throw new InvalidOperationException();
        }
    }
}
