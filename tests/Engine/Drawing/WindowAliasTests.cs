/*
 * Draws one tilted square into a render texture that may alias the window and checks that it can
 * be used like an ordinary texture. Each drawing test restarts the engine with OpenWindow first,
 * then lets DrawTiltedSquare build the scene, and finally compares pixels that Read returns. A
 * null target stands for the window itself in both Gpu.Copy and Read. The renderer test needs no
 * window, because it only asks which sample count is chosen.
 */
using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Drawing;

/// <summary>Tests that a render texture that may alias the window behaves like any other, with and without multisampling.</summary>
public sealed class WindowAliasTests : EngineTest
{
    private const int Size = 40;

    [Theory]
    [InlineData("llvmpipe (LLVM 15.0.6, 256 bits)", false, 1)]
    [InlineData("llvmpipe (LLVM 15.0.6, 256 bits)", true, 4)]
    [InlineData("A graphics card", false, 4)]
    public void SoftwareRendererUsesMultisamplingOnlyForScreenshots(string renderer, bool isForScreenshots, int samples) =>
        Assert.Equal(samples, GlDevice.SamplesFor(renderer, isForScreenshots));

    [Fact]
    public void WindowAliasHasSmoothEdgesWithMultisampling()
    {
        OpenWindow(isMultisampled: true);
        var screen = DrawTiltedSquare();
        Gpu.Copy(screen, null);

        // The square is white on black and turned by 20 degrees, so a grey red value can only come
        // from an edge pixel whose samples were averaged.
        Assert.Contains(Read(null).GetPixels(), static pixel => pixel.R is > 0.2f and < 0.8f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WindowAliasCanBeShownCopiedSampledAndRead(bool isMultisampled)
    {
        OpenWindow(isMultisampled);
        var screen = DrawTiltedSquare();
        var copied = new RenderTexture(new RenderTextureDescriptor(Size, Size, DepthBits: 0));
        var sampled = new RenderTexture(new RenderTextureDescriptor(Size, Size, DepthBits: 0));
        Gpu.Copy(screen, copied);
        // Passing a material makes this copy sample the screen texture in a shader, unlike the
        // plain copy before it.
        Gpu.Copy(screen, sampled, new Material(Shader.Find("AlphaBlend")!));
        Gpu.Copy(screen, null);

        // The window is read as the null entry, which is why the copy to null must come first. At
        // size 40, pixel (20, 30) lies inside the square and pixel (20, 5) on the cleared black
        // below it.
        Assert.All(new[] { screen, copied, sampled, null }.Select(Read), static picture =>
        {
            Assert.Equal("#FFFFFFFF", picture.GetPixel(Size / 2, Size * 3 / 4).ToHex());
            Assert.Equal("#000000FF", picture.GetPixel(Size / 2, Size / 8).ToHex());
        });
    }

    private void OpenWindow(bool isMultisampled) =>
        Restart(new EngineOptions { HasWindow = true, IsForScreenshots = isMultisampled, Width = Size, Height = Size });

    /// <summary>Draws a white square on black into the upper half of a texture that may alias the window.</summary>
    private static RenderTexture DrawTiltedSquare()
    {
        var square = new SceneObject("Square").Add<MeshRenderer>();
        square.SharedMesh = Shapes.Quad();
        square.SharedMaterial = new Material(Shader.Find("Unlit")!);
        square.Transform.Position = new Vector3(0, 0.4f, 5);
        square.Transform.Rotation = Rotations.FromEuler(0, 0, 20);
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Orthographic = true;
        camera.Size = 1;
        camera.Clear = CameraClear.Color;
        camera.Target = new RenderTexture(Size, Size) { MayAliasWindow = true };
        camera.Draw();
        return camera.Target;
    }

    private static Texture Read(RenderTexture? target) => RenderedPicture.Read(target, Size, Size);
}
