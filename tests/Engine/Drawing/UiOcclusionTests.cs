/*
 * Checks the draw calls that a recording device receives when UI panels cover a ball, the sky or
 * other panels. The constructor builds a world camera and a canvas with its own camera, which
 * draws over the world. Tests add panels, where a later one lies in front of earlier ones, let
 * ApplyState alter one of them, run a frame and inspect the recorded draws, clip areas and hidden
 * areas. Positions are fractions of a window of 200 by 100 pixels, so expected pixel values depend
 * on that size.
 */
using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Drawing;

/// <summary>Tests which draw calls are skipped or merged where UI elements lie over each other or over the 3D world.</summary>
public sealed class UiOcclusionTests : EngineTest
{
    private readonly RecordingDevice _device;
    private readonly Camera _worldCamera;
    private readonly UiCanvas _canvas;

    /// <summary>
    /// The device is handed to the base class, which starts the engine, and fetched again in the
    /// body through DrawingModule.
    /// </summary>
    public UiOcclusionTests() : base(new EngineOptions { Width = 200, Height = 100, HeadlessDevice = new RecordingDevice() })
    {
        _device = (RecordingDevice)DrawingModule.Current.Device;
        _worldCamera = new SceneObject("World camera").Add<Camera>();
        _device.IsRecording = true;
        var ball = new SceneObject("Ball").Add<MeshRenderer>();
        ball.SharedMesh = Shapes.Ball();
        ball.SharedMaterial = new Material(Shader.Find("VaskelShader")!, "world");
        ball.Transform.Position = new Vector3(0, 0, 5);

        var uiCamera = new SceneObject("UI camera").Add<Camera>();
        // Far below the world, so that the ball doesn't come into this camera's view.
        uiCamera.Transform.Position = new Vector3(0, -5000, 0);
        uiCamera.Orthographic = true;
        // Clears depth only and so keeps the world's picture; the higher Depth below makes this
        // camera draw second.
        uiCamera.Clear = CameraClear.Depth;
        uiCamera.Depth = 1;
        _canvas = new SceneObject("Canvas").Add<UiCanvas>();
        _canvas.Camera = uiCamera;
        _canvas.Mode = UiCanvasMode.Camera;
    }

    [Theory]
    [InlineData("plain", false)]
    [InlineData("opaque picture", false)]
    [InlineData("two halves", false)]
    [InlineData("halves with a gap", true)]
    [InlineData("transparent colour", true)]
    [InlineData("fading", true)]
    [InlineData("picture with a hole", true)]
    [InlineData("half filled", true)]
    [InlineData("own material", true)]
    [InlineData("rotated", true)]
    [InlineData("masked", true)]
    public void WorldIsSkippedOnlyBehindUiThatHidesAllOfIt(string state, bool isDrawn)
    {
        // The panel covers the whole window before the state is applied, so "plain", which has no
        // case in ApplyState, is the simplest covering panel.
        ApplyState(state, AddPanel(0, 1));
        Host.Step();

        Assert.Equal(isDrawn, _device.Draws.Exists(static draw => draw.Material == "world"));
        Assert.Equal(isDrawn, _device.Draws.Exists(static draw => draw.Geometry == "sky"));
        // Shadow casters count as well: a world that nobody sees needs no shadow map.
        Assert.Equal(isDrawn, _device.ShadowCasterDraws > 0);
    }

    [Fact]
    public void UiElementsBehindAnOpaqueScreenAreSkippedAndThoseInFrontAreDrawn()
    {
        AddPanel(0, 0.5f).Material = new Material(Shader.Find("DefaultUI")!, "under");
        AddPanel(0, 1);
        AddPanel(0, 0.5f).Material = new Material(Shader.Find("DefaultUI")!, "over");
        Host.Step();

        // The full panel hides the world and the "under" panel, leaving only its own draw and the
        // one in front.
        Assert.Equal(["DefaultUI", "over"], _device.Draws.Select(static draw => draw.Material));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OverlayCanvasIsDrawnOnlyIfTheFrameIsRendered(bool skipsRendering)
    {
        // Without the world camera, the canvas is all that could produce a draw.
        _worldCamera.Enabled = false;
        _canvas.Mode = UiCanvasMode.Overlay;
        AddPanel(0, 1);
        Host.SkipsRendering = skipsRendering;
        Host.Step();

        Assert.Equal(skipsRendering, _device.Draws.Count == 0);
    }

    [Fact]
    public void HiddenCameraRunsItsCallbackAndIsDrawnWhenThatReadsPixels()
    {
        AddPanel(0, 1);
        var reader = _worldCamera.SceneObject.Add<PixelReader>();
        Host.Step();
        Assert.Equal(1, reader.Calls);
        // Has to be checked before the second frame, which does draw the world.
        Assert.DoesNotContain(_device.Draws, static draw => draw.Material == "world");

        reader.IsReading = true;
        Host.Step();
        Assert.Contains(_device.Draws, static draw => draw.Material == "world");
    }

    [Fact]
    public void UiElementsShareADrawCallUnlessThatWouldChangeTheirOrder()
    {
        var first = new Material(Shader.Find("DefaultUI")!, "first");
        var second = new Material(Shader.Find("DefaultUI")!, "second");
        _worldCamera.Enabled = false;
        AddPanel(0, 0.2f).Material = first;
        AddPanel(0, 0.2f).Material = second;
        AddPanel(0.5f, 0.7f).Material = first;
        AddPanel(0.1f, 0.3f).Material = first;
        Host.Step();

        // A panel has 2 triangles. The third panel doesn't touch the second, so it can join the
        // first one's call, making 4. The fourth overlaps the second from 0.1 to 0.2 and must stay
        // in front of it, so it needs a call of its own.
        Assert.Equal([("first", 4), ("second", 2), ("first", 2)], _device.Draws.Select(static draw => (draw.Material, draw.Triangles)));
    }

    [Theory]
    [InlineData("round corners", true)]
    [InlineData("transparent colour", false)]
    [InlineData("fading", false)]
    [InlineData("own material", false)]
    [InlineData("rotated", false)]
    [InlineData("masked", false)]
    public void WorldIsNotShadedBehindTheOpaqueAreaOfAPanelWithRoundCorners(string state, bool hides)
    {
        var panel = AddPanelWithRoundCorners(0, 0.5f);
        ApplyState(state, panel);
        Host.Step();

        Assert.Contains(_device.Draws, static draw => draw.Material == "world");
        // The corners are 4 pixels wide, and filtering can make 2 pixels of each side transparent. At each edge, 1 more may be covered only in part.
        Assert.Equal(hides ? [new PixelArea(3, 5, 94, 90), new PixelArea(5, 3, 90, 94)] : [], _device.HiddenAreas);
    }

    [Theory]
    [InlineData(0, 1, false)]
    [InlineData(0, 0.5f, true)]
    public void ModelIsSkippedIfAPanelWithRoundCornersHidesAllOfIt(float left, float right, bool isDrawn)
    {
        AddPanelWithRoundCorners(left, right);
        Host.Step();

        // The sky still shows through the corners, even when the panel spans the window and hides
        // the ball.
        Assert.Contains(_device.Draws, static draw => draw.Geometry == "sky");
        Assert.Equal(isDrawn, _device.Draws.Exists(static draw => draw.Material == "world"));
    }

    // The background also fills the column of pixels that the panel's edge may cover only in part.
    [Theory]
    [InlineData("opaque", 201)]
    [InlineData("transparent colour", 400)]
    [InlineData("rotated", 400)]
    [InlineData("behind", 400)]
    public void UiBackgroundIsDrawnOnlyBesideTheOpaquePanelsInFrontOfIt(string state, float drawnWidth)
    {
        Window.Resize(400, 200);
        Host.Step();
        // Drops the draws of the frame that took up the new window size, so that index 0 below
        // belongs to the next frame.
        _device.Draws.Clear();
        AddPanel(0, 1);
        var panel = AddPanel(0.5f, 1);
        if (state == "behind")
            panel.Transform.MoveToFirst();
        ApplyState(state, panel);
        Host.Step();

        // The background hides the world, so its own draw comes first. The panel covers x 200 to
        // 400, which leaves 200 columns and the one under its edge. In the other states nothing
        // opaque lies in front, and all 400 remain.
        Assert.Equal(drawnWidth, _device.Draws[0].Clip.Area.Width);
    }

    /// <summary>Brings a panel into the state that a test names.</summary>
    private void ApplyState(string state, UiImage panel)
    {
        // Names without a case leave the panel as it is; tests use that for their basic state.
        switch (state)
        {
            case "opaque picture" or "picture with a hole":
                panel.Sprite = CreateSprite(state == "opaque picture" ? Color.Black : Color.Clear);
                break;
            case "two halves" or "halves with a gap":
                panel.UiRect.AnchorMax = new Vector2(0.5f, 1);
                // A start at 0.505 instead of 0.5 leaves a gap of 1 pixel in a window 200 pixels
                // wide.
                AddPanel(state == "two halves" ? 0.5f : 0.505f, 1);
                break;
            case "transparent colour":
                panel.Color = Color.White.WithAlpha(0.98f);
                break;
            case "fading":
                // The fade has only just begun when the frame is drawn, so the panel counts as
                // see-through from its start.
                panel.FadeAlpha(0, seconds: 1);
                break;
            case "half filled":
                panel.Kind = UiImageKind.Filled;
                panel.FillAmount = 0.5f;
                break;
            case "own material":
                panel.Material = new Material(Shader.Find("TutorialOverlay")!);
                break;
            case "rotated":
                panel.Transform.LocalRotation = Rotations.FromEuler(0, 0, 10);
                break;
            case "masked":
                var mask = AddPanel(0, 1);
                mask.Sprite = CreateSprite(Color.Clear);
                mask.SceneObject.Add<UiMask>();
                // The panel becomes a child of the mask, whose picture has a hole, so the mask can
                // cut away part of an otherwise opaque panel.
                panel.Transform.SetParent(mask.Transform, keepWorld: false);
                break;
        }
    }

    /// <summary>Adds a white panel of the canvas's full height, between two fractions of its width.</summary>
    private UiImage AddPanel(float left, float right)
    {
        var panel = new SceneObject("Panel").Add<UiImage>();
        panel.Transform.SetParent(_canvas.Transform, keepWorld: false);
        panel.UiRect.AnchorMin = new Vector2(left, 0);
        panel.UiRect.AnchorMax = new Vector2(right, 1);
        // With no extra size, the panel fills exactly the area between its anchors.
        panel.UiRect.SizeDelta = Vector2.Zero;
        return panel;
    }

    private UiImage AddPanelWithRoundCorners(float left, float right)
    {
        const int Border = 4;
        var texture = new Texture(12, 12);
        texture.PixelRows.Fill(Color.White.Packed);
        // One clear pixel is enough: the area expected to hide the world leaves out all four
        // corners alike.
        texture.SetPixel(0, 0, Color.Clear);
        texture.Apply();
        var panel = AddPanel(left, right);
        panel.Sprite = new Sprite(texture, new Rect(0, 0, 12, 12), Vector2.Zero, border: new Vector4(Border));
        // Slicing keeps the 4 pixel border at its size and stretches only the middle.
        panel.Kind = UiImageKind.Sliced;
        return panel;
    }

    private static Sprite CreateSprite(Color centre)
    {
        var texture = new Texture(3, 3);
        texture.PixelRows.Fill(Color.White.Packed);
        // Only the middle pixel varies, so a clear one makes a hole inside an opaque frame.
        texture.SetPixel(1, 1, centre);
        texture.Apply();
        return new Sprite(texture);
    }

    private sealed class PixelReader : ScriptComponent
    {
        public int Calls { get; private set; }

        public bool IsReading { get; set; }

        protected override void CameraDone()
        {
            // Counts before reading, so the test can tell that the callback ran even if no pixels
            // were read.
            Calls++;
            if (IsReading)
                Gpu.ReadPixels(new Texture(1, 1), new Rect(0, 0, 1, 1));
        }
    }
}
