/*
 * Checks screenshots, frame pacing and minimising with a real window of 80 × 40 pixels.
 * Screenshots are only requested by SaveScreenshot and written during a later step, so the tests
 * look at the file or the log after Host.Step. Window events are sent by the test itself.
 */
using System.Diagnostics;
using System.IO;
using System.Numerics;
using GameEngine;
using SDL;
using Tests.Support;
using Xunit;

namespace Tests.Core;

public sealed class WindowTests : EngineTest
{
    private readonly TemporaryFolder _folder = new();

    public WindowTests() : base(new EngineOptions { HasWindow = true, Width = 80, Height = 40 })
    {
    }

    public override void Dispose()
    {
        try
        {
            // The engine ends before the folder goes, and the folder goes even if that fails.
            base.Dispose();
        }
        finally
        {
            _folder.Dispose();
        }
    }

    [Fact]
    public void FailedScreenshotDoesNotPreventTheNextOne()
    {
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Clear = CameraClear.Color;
        camera.Background = Color.FromHex("#FF8000");
        // The camera fills the lower half, rows 0 to 19 of 40. Row 5 must therefore have its
        // colour and row 35 must not, which also shows that the picture isn't upside down.
        camera.Viewport = new Rect(0, 0, 1, 0.5f);

        // The path is a folder, so writing the picture fails during the step, and the failure is
        // logged instead of thrown.
        Window.SaveScreenshot(_folder.Path);
        Host.Step();
        Assert.Contains("Is a directory", Assert.Single(TakeLog()));
        // The folder "new" doesn't exist yet, so saving has to create it.
        var file = Path.Combine(_folder.Path, "new", "picture.png");
        Window.SaveScreenshot(file);
        Host.Step();

        var picture = Texture.Decode(File.ReadAllBytes(file));
        Assert.Equal((80, 40), (picture.Width, picture.Height));
        Assert.Equal("#FF8000FF", picture.GetPixel(40, 5).ToHex());
        Assert.NotEqual("#FF8000FF", picture.GetPixel(40, 35).ToHex());
    }

    [Fact]
    public void FramesWaitForTheScreensRefresh()
    {
        // At 240 Hz, 60 frames take 0.25 s, just above the limit of 60 / 250 = 0.24 s.
        const int Frames = 60;
        new SceneObject("camera").Add<Camera>();
        var quitter = new SceneObject("quitter").Add<Quitter>();
        quitter.LastFrame = Clock.FrameNumber + Frames;
        var start = Stopwatch.GetTimestamp();
        Host.Run();
        // Few screens refresh faster than 240 Hz. Without waiting, these frames take less than 0.1 s.
        Assert.True(Stopwatch.GetElapsedTime(start).TotalSeconds > Frames / 250.0);
    }

    [Fact]
    public void MinimisedWindowIsNotDrawn()
    {
        new SceneObject("camera").Add<Camera>();
        var square = new SceneObject("square").Add<MeshRenderer>();
        square.SharedMesh = Shapes.Quad();
        square.SharedMaterial = new Material(Shader.Find("Unlit")!, "square");
        square.Transform.Position = new Vector3(0, 0, 2);
        var file = Path.Combine(_folder.Path, "picture.png");
        // Requested before the window is minimised. The request must outlast the frame that isn't
        // drawn and be met in the first one that is.
        Window.SaveScreenshot(file);

        WindowEvents.Send(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
        Host.Step();
        Assert.Equal(0, FrameStats.Draws);
        Assert.False(File.Exists(file));

        WindowEvents.Send(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
        Host.Step();
        // The square is the only thing to draw, in front of a camera that looks along +Z from the
        // origin.
        Assert.Equal(1, FrameStats.Draws);
        Assert.True(File.Exists(file));
    }

    private sealed class Quitter : ScriptComponent
    {
        /// <summary>
        /// Must be set before the engine runs, because with the initial 0 the first EachFrame would
        /// already quit.
        /// </summary>
        public long LastFrame { get; set; }

        protected override void EachFrame()
        {
            if (Clock.FrameNumber >= LastFrame)
                Application.Quit();
        }
    }
}
