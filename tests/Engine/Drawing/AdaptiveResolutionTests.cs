using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Drawing;

/// <summary>Tests when views of the world are drawn at a reduced resolution, and what they then look like.</summary>
public sealed class AdaptiveResolutionTests : EngineTest
{
    private const int FramesPerMinute = 3600;

    /// <summary>The number of frames after which a slow machine must have the reduced resolution.</summary>
    private const int FramesUntilReduced = 180;

    /// <summary>The time of a frame at the full resolution, compared with the reduced one.</summary>
    private const float Gain = 1.35f;

    /// <summary>One frame in so many takes twice as long.</summary>
    private const int SlowFrameInterval = 40;

    [Theory]
    [InlineData(8, false)]
    [InlineData(14, false)]
    [InlineData(17, false)]
    [InlineData(19, true)]
    [InlineData(25, true)]
    [InlineData(40, true)]
    public void ResolutionFitsTheMachineAndStaysThatWay(float milliseconds, bool isReduced)
    {
        var resolution = new AdaptiveResolution();
        Run(resolution, milliseconds, FramesUntilReduced);
        Assert.Equal(isReduced, resolution.IsReduced);

        Assert.Equal(0, Run(resolution, milliseconds, 30 * FramesPerMinute));
    }

    [Fact]
    public void FullResolutionReturnsWhenAnotherProgramNoLongerSlowsTheMachine()
    {
        var resolution = new AdaptiveResolution();
        Run(resolution, milliseconds: 30, FramesPerMinute);
        Assert.True(resolution.IsReduced);

        Run(resolution, milliseconds: 9, 2 * FramesPerMinute);
        Assert.False(resolution.IsReduced);
    }

    [Fact]
    public void ReducedViewHasSoftEdgesAndSharpLabels()
    {
        Restart(new EngineOptions { HasWindow = true, Width = 80, Height = 60 });
        var card = new SceneObject("Card").Add<MeshRenderer>();
        card.SharedMesh = Shapes.Quad();
        card.SharedMaterial = new Material(Shader.Find("Unlit")!) { Color = Color.Black };
        card.Transform.Rotation = Rotations.FromEuler(0, 0, 20);
        card.Transform.Position = new Vector3(0, 0, 5);
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Orthographic = true;
        camera.Size = 1;
        camera.Viewport = new Rect(0.25f, 0, 0.5f, 1);
        // One label in front of the card, and one that the card hides.
        AddLabel(new Vector3(0.1f, 0.1f, 4));
        AddLabel(new Vector3(0, 0, 6));

        var full = Draw(camera);
        Run(DrawingModule.Current.Resolution, milliseconds: 30, FramesPerMinute);
        var reduced = Draw(camera);

        Assert.DoesNotContain(full.GetPixels(), IsBlended);
        Assert.Contains(reduced.GetPixels(), IsBlended);
        // Two sides of the card, two corners of the view, and the window beside it.
        foreach (var (x, y) in new[] { (30, 30), (50, 30), (22, 2), (57, 57), (10, 30), (70, 30) })
            AssertNear(ColorAt(full, x, y), ColorAt(reduced, x, y), within: 0.02f);
        Assert.NotEmpty(RedPixels(full));
        Assert.Equal(RedPixels(full), RedPixels(reduced));
    }

    /// <summary>Runs frames of a machine, which are shorter at the reduced resolution. Returns how often the resolution changes.</summary>
    private static int Run(AdaptiveResolution resolution, float milliseconds, int frames)
    {
        var changes = 0;
        for (var i = 0; i < frames; i++)
        {
            var wasReduced = resolution.IsReduced;
            var length = wasReduced ? milliseconds / Gain : milliseconds;
            resolution.AddFrame((i % SlowFrameInterval == 0 ? length * 2 : length) / 1000);
            changes += resolution.IsReduced == wasReduced ? 0 : 1;
        }

        return changes;
    }

    private static void AddLabel(Vector3 position)
    {
        var canvas = new SceneObject("Canvas").Add<UiCanvas>();
        canvas.Mode = UiCanvasMode.World;
        canvas.Transform.Position = position;
        var image = new SceneObject("Label").Add<UiImage>();
        image.Transform.SetParent(canvas.Transform, keepWorld: false);
        image.UiRect.SizeDelta = new Vector2(0.3f, 0.2f);
        image.Color = Color.FromHex("#FF0000");
    }

    private static Texture Draw(Camera camera)
    {
        Gpu.Clear(Color.White);
        camera.Draw();
        return RenderedPicture.Read(null, Window.Width, Window.Height);
    }

    private static (int X, int Y)[] RedPixels(Texture picture) =>
    [
        .. from y in Enumerable.Range(0, picture.Height)
           from x in Enumerable.Range(0, picture.Width)
           where picture.GetPixel(x, y) is { R: > 0.9f, G: < 0.1f }
           select (x, y),
    ];

    /// <summary>Whether a pixel has a colour between those of the black card and the sky.</summary>
    private static bool IsBlended(Color pixel) => pixel.R is > 0.1f and < 0.35f;

    private static Vector3 ColorAt(Texture picture, int x, int y)
    {
        var color = picture.GetPixel(x, y);
        return new Vector3(color.R, color.G, color.B);
    }
}
