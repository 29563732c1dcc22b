using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Drawing;

/// <summary>Tests rendering features by the pixels that OpenGL draws in a small window.</summary>
public sealed class OpenGlRenderingTests : EngineTest
{
    private static readonly Color Red = Color.FromHex("#FF0000");
    private static readonly Color Blue = Color.FromHex("#0000FF");

    public OpenGlRenderingTests() : base(new EngineOptions { HasWindow = true, Width = 80, Height = 40 })
    {
    }

    [Fact]
    public void CaptureWithATransparentBackgroundKeepsItsColours()
    {
        var translucentOrange = new Color(1, 0.5f, 0, 0.5f);
        var picture = Capture(CreateCard(translucentOrange, Vector3.Zero));

        AssertNear(translucentOrange, picture.GetPixel(10, 10));
        AssertNear(Color.Clear, picture.GetPixel(0, 0));

        // Copied over white, the capture looks as if the card itself had been drawn there.
        var camera = CreateCamera(Color.White, new RenderTexture(20, 20));
        camera.Draw();
        Gpu.Copy(Texture.Decode(picture.EncodePng()), camera.Target, new Material(Shader.Find("AlphaBlend")!));
        AssertNear(new Color(1, 0.75f, 0.5f), Read(camera.Target!).GetPixel(10, 10));
    }

    [Fact]
    public void GetPixelCountsRowsFromTheBottomAndReadPixelsFromTheTop()
    {
        CreateCard(Red, new Vector3(0, 0.5f, 0)).Transform.LocalScale = new Vector3(2, 1, 1);
        var target = new RenderTexture(20, 20);
        var camera = CreateCamera(Blue, target);
        camera.Draw();

        Assert.Equal("#FF0000FF", target.GetPixel(10, 15).ToHex());
        Assert.Equal("#0000FFFF", target.GetPixel(10, 5).ToHex());
        var part = new Texture(20, 4);
        Gpu.Target = target;
        Gpu.ReadPixels(part, new Rect(0, 2, 20, 4));
        Gpu.Target = null;
        Assert.Equal("#FF0000FF", part.GetPixel(10, 1).ToHex());
    }

    [Fact]
    public void CameraClearsOnlyItsViewport()
    {
        var target = new RenderTexture(20, 20);
        CreateCamera(Color.FromHex("#00FF00"), target).Draw();
        var narrow = CreateCamera(Blue, target);
        narrow.Viewport = new Rect(0.25f, 0, 0.5f, 1);
        narrow.Draw();

        Assert.Equal("#00FF00FF", target.GetPixel(2, 10).ToHex());
        Assert.Equal("#0000FFFF", target.GetPixel(10, 10).ToHex());
        Assert.Equal("#00FF00FF", target.GetPixel(17, 10).ToHex());
    }

    [Fact]
    public void SlicedUiImageMasksWithItsBorderAndItsCentre()
    {
        var target = new RenderTexture(80, 80);
        var canvas = CreateCanvas(CreateCamera(Color.Black, target));
        var texture = new Texture(3, 3) { Filter = TextureFilter.Point };
        texture.PixelRows.Fill(Color.White.Packed);
        texture.SetPixel(0, 0, Color.Clear);
        texture.Apply();
        var mask = AddFilling<UiImage>(canvas.Transform);
        mask.Sprite = new Sprite(texture, new Rect(0, 0, 3, 3), Vector2.Zero, border: Vector4.One);
        mask.Kind = UiImageKind.Sliced;
        mask.SceneObject.Add<UiMask>();
        AddFilling<UiImage>(mask.Transform).Color = Red;
        Host.Step();

        AssertNear(Color.Black, target.GetPixel(0, 0));
        AssertNear(Red, target.GetPixel(79, 79));
        AssertNear(Red, target.GetPixel(40, 0));
        AssertNear(Red, target.GetPixel(40, 40));
        // The transparent corner keeps its size, although the image is much larger than the sprite.
        AssertNear(Red, target.GetPixel(10, 10));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void UiImageEdgeWithinAPixelIsBlendedWithTheBackground(bool isInFrontOfAnImage)
    {
        var target = new RenderTexture(new RenderTextureDescriptor(200, 200) { AntiAliasing = 4 });
        CreateCamera(Color.Black, target).Clear = CameraClear.Sky;
        var camera = CreateCamera(Color.Black, target);
        camera.Clear = CameraClear.Depth;
        var canvas = CreateCanvas(camera);
        if (isInFrontOfAnImage)
            AddFilling<UiImage>(canvas.Transform).Color = Blue;
        var card = AddFilling<UiImage>(canvas.Transform);
        card.Color = Red;
        card.UiRect.AnchorMin = new Vector2(20.25f / 200, 0);
        Host.Step();

        AssertNear(Color.Lerp(target.GetPixel(19, 100), Red, 0.75f), target.GetPixel(20, 100));
        AssertNear(Red, target.GetPixel(21, 100));
    }

    [Fact]
    public void UiElementOfATiltedCanvasHidesAllOfTheOneBehindIt()
    {
        var target = new RenderTexture(200, 200);
        var camera = CreateCamera(Color.Black, target);
        camera.Orthographic = false;
        var canvas = new SceneObject("Canvas").Add<UiCanvas>();
        canvas.Mode = UiCanvasMode.World;
        canvas.Transform.Position = Vector3.Zero;
        canvas.Transform.LocalScale = Vector3.One;
        canvas.Transform.Rotation = Rotations.FromEuler(20, 35, 10);
        foreach (var (color, size) in new[] { (Blue, new Vector2(3.1f, 1.3f)), (Red, new Vector2(3, 1.2f)) })
        {
            var sign = new SceneObject("Sign").Add<UiImage>();
            sign.Transform.SetParent(canvas.Transform, keepWorld: false);
            sign.UiRect.SizeDelta = size;
            sign.Color = color;
        }

        Host.Step();
        var picture = Read(target);
        var bluePixels = picture.GetPixels().Count(static pixel => pixel == Blue);
        var redPixels = picture.GetPixels().Count(static pixel => pixel == Red);
        Assert.InRange(redPixels, 1000, int.MaxValue);
        Assert.InRange(bluePixels, 0, redPixels / 5);
    }

    [Fact]
    public void DarkOverlayLooksTheSameWhenOnlyItsSpotIsTextured()
    {
        var target = new RenderTexture(79, 79);
        var canvas = CreateCanvas(CreateCamera(Red, target));
        var spot = new Texture(4, 4);
        spot.SetPixel(2, 1, Color.White);
        spot.Apply();
        var overlay = AddFilling<UiPicture>(canvas.Transform);
        overlay.Material = new Material(Shader.Find("TutorialDarkness")!) { Color = Blue.WithAlpha(0.5f) };
        overlay.Texture = spot;
        Host.Step();
        var whole = Read(target);

        overlay.TexturedPart = new Rect(0.3f, 0.1f, 0.65f, 0.6f);
        Host.Step();

        AssertNear(Red, whole.GetPixel(49, 29));
        AssertNear(Color.Lerp(Red, Blue, 0.5f), whole.GetPixel(5, 70));
        Assert.Equal(whole.PixelRows.ToArray(), Read(target).PixelRows.ToArray());
    }

    [Fact]
    public void FilterPictureCallbackChangesTheImageOfItsCamera()
    {
        var target = new RenderTexture(20, 20);
        var camera = CreateCamera(Color.FromHex("#336699"), target);
        camera.SceneObject.Add<WhiteFilter>();
        Host.Step();

        AssertNear(Color.Lerp(Color.FromHex("#336699"), Color.White, 0.5f), Read(target).GetPixel(10, 10));
    }

    [Fact]
    public void FilterPictureCallbackCanBlendTheImageOverItself()
    {
        var target = new RenderTexture(20, 20);
        CreateCamera(Color.FromHex("#336699"), target).SceneObject.Add<BlendFilter>();
        Host.Step();

        AssertNear(Color.FromHex("#336699"), target.GetPixel(10, 10));
    }

    [Fact]
    public void MeshWithNegativeScaleIsLitFromTheSameSide()
    {
        var target = new RenderTexture(40, 20);
        var camera = CreateCamera(Color.Black, target);
        camera.Size = 1;
        foreach (var side in new[] { -1, 1 })
        {
            var ball = new SceneObject("Ball");
            ball.Transform.Position = new Vector3(side, 0, 0);
            ball.Transform.LocalScale = new Vector3(side, 1, 1);
            var renderer = ball.Add<MeshRenderer>();
            renderer.SharedMesh = Shapes.Ball();
            renderer.SharedMaterial = new Material(Shader.Find("VaskelShader")!);
        }

        camera.Draw();
        var picture = Read(target);
        // Both are lit from the upper left, because a negative scale mirrors the mesh but not the sun.
        AssertNear(picture.GetPixel(7, 13), picture.GetPixel(27, 13));
        AssertNear(picture.GetPixel(13, 7), picture.GetPixel(33, 7));
        Assert.True(picture.GetPixel(7, 13).G > picture.GetPixel(13, 7).G + 0.1f);
    }

    [Fact]
    public void HiddenShapeHasOneToneWhereItsPartsOverlap()
    {
        CreateBall("Unlit", Blue, z: -3);
        CreateBall("HiddenShape", Red.WithAlpha(0.5f), z: 0);
        CreateBall("HiddenShape", Red.WithAlpha(0.5f), z: 1);
        var target = new RenderTexture(20, 20);
        CreateCamera(Color.Black, target).Draw();

        AssertNear(Color.Lerp(Blue, Red, 0.5f), target.GetPixel(10, 10));

        static void CreateBall(string shader, Color color, float z)
        {
            var ball = new SceneObject(shader);
            ball.Transform.Position = new Vector3(0, 0, z);
            var renderer = ball.Add<MeshRenderer>();
            renderer.SharedMesh = Shapes.Ball();
            renderer.SharedMaterial = new Material(Shader.Find(shader)!) { Color = color };
        }
    }

    [Fact]
    public void TransparentShaderInAnOpaqueQueueHidesTheBackgroundOnlyWhereItIsPainted()
    {
        var board = CreateCard(Red, Vector3.Zero);
        board.Transform.LocalScale = new Vector3(2, 2, 1);
        board.Sprite = CreateHalfEmptySprite();
        board.SharedMaterial = new Material(Shader.Find("SpriteShader")!) { Queue = 1000 };
        CreateCard(Blue, new Vector3(0, 0, 1)).Transform.LocalScale = new Vector3(2, 2, 1);
        var target = new RenderTexture(20, 20);
        CreateCamera(Color.Black, target).Draw();

        Assert.Equal("#FF0000FF", target.GetPixel(5, 10).ToHex());
        Assert.Equal("#0000FFFF", target.GetPixel(15, 10).ToHex());
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(4, true)]
    public void RenderTextureWithAntiAliasingHasSmoothEdges(int samples, bool isSmooth)
    {
        CreateCard(Red, Vector3.Zero).Transform.LocalEuler = new Vector3(0, 0, 20);
        var target = new RenderTexture(new RenderTextureDescriptor(20, 20) { AntiAliasing = samples });
        CreateCamera(Color.Black, target).Draw();

        Assert.Equal(isSmooth, Read(target).GetPixels().Any(static pixel => pixel.R is > 0.1f and < 0.9f));
    }

    [Fact]
    public void LargeTextureKeepsItsColoursInMipmapsAndAfterAPartialUpdate()
    {
        // A texture with odd sides that is uploaded in several parts, with another colour in each quarter.
        var picture = new Texture(301, 299) { HasMipmaps = true };
        for (var y = 0; y < picture.Height; y++)
        {
            for (var x = 0; x < picture.Width; x++)
                picture.SetPixel(x, y, ColourAt(x, y));
        }

        picture.Apply();
        var target = new RenderTexture(20, 20);
        var camera = CreateCamera(Color.Black, target);
        var card = CreateCard(Color.White, Vector3.Zero);
        card.Sprite = new Sprite(picture, new Rect(0, 0, 301, 299), new Vector2(0.5f), 150);
        camera.Draw();

        Assert.Equal(["#FFFFFFFF", "#FF0000FF", "#0000FFFF", "#000000FF"], Corners(Read(target)));

        for (var x = 0; x < 301; x++)
        {
            for (var y = 0; y < 150; y++)
                picture.SetPixel(x, y, Blue);
        }

        picture.Apply(0, 150);
        camera.Draw();
        Assert.Equal(["#0000FFFF", "#0000FFFF", "#0000FFFF", "#000000FF"], Corners(Read(target)));

        static Color ColourAt(int x, int y) => (x < 150, y < 150) switch
        {
            (true, true) => Color.White,
            (false, true) => Red,
            (true, false) => Blue,
            _ => Color.Clear,
        };

        static string[] Corners(Texture drawn) =>
            [.. new[] { (X: 4, Y: 4), (X: 15, Y: 4), (X: 4, Y: 15), (X: 15, Y: 15) }.Select(corner => drawn.GetPixel(corner.X, corner.Y).ToHex())];
    }

    [Fact]
    public void TextureLoadsWhileTheWindowRuns()
    {
        ContentPack.Put<Texture>("Picture", TextureFile.Write(new Texture(301, 299).EncodePng()));
        var loader = new SceneObject("TextureLoader").Add<TextureLoader>();

        Host.Run();

        Assert.Equal(301, loader.Request.Asset.Width);
        Assert.False(loader.Request.IsMissing);
    }

    [Fact]
    public void EveryShaderCompiles()
    {
        foreach (var key in Shader.Keys)
            Gpu.DrawQuad(new Material(Shader.Find(key)!), new Vector3[4], new Vector2[4]);
        var programs = new GlPrograms(Silk.NET.OpenGL.GL.GetApi(static name => (nint)SDL.SDL3.SDL_GL_GetProcAddress(name)));
        foreach (var kind in ShaderTable.Kinds.Values)
        {
            programs.Of(kind, ~ShaderFeatures.None);

            // Each of these features replaces code, which is compiled only without it.
            programs.Of(kind, ~(ShaderFeatures.PaletteTexture | ShaderFeatures.LargeTriangles | ShaderFeatures.Glyphs));
        }

        Assert.Empty(TakeLog());
    }

    private static Texture Capture(SpriteRenderer renderer)
    {
        var target = new RenderTexture(20, 20);
        var camera = CreateCamera(Color.Clear, target);
        camera.Draw();
        camera.SceneObject.Destroy();
        renderer.SceneObject.Destroy();
        return Read(target);
    }

    private static Texture Read(RenderTexture target) => RenderedPicture.Read(target, target.Width, target.Height);

    private static Camera CreateCamera(Color background, RenderTexture target)
    {
        var eye = new SceneObject("Eye");
        eye.Transform.Position = new Vector3(0, 0, -5);
        var camera = eye.Add<Camera>();
        camera.Orthographic = true;
        camera.Size = 1;
        camera.Clear = CameraClear.Color;
        camera.Background = background;
        camera.Target = target;
        return camera;
    }

    private static UiCanvas CreateCanvas(Camera camera)
    {
        var canvas = new SceneObject("Canvas").Add<UiCanvas>();
        canvas.Camera = camera;
        canvas.Mode = UiCanvasMode.Camera;
        return canvas;
    }

    /// <summary>Adds a UI element that fills its parent.</summary>
    private static T AddFilling<T>(Transform parent) where T : UiGraphic, new()
    {
        var graphic = new SceneObject(typeof(T).Name).Add<T>();
        graphic.Transform.SetParent(parent, keepWorld: false);
        graphic.UiRect.AnchorMin = Vector2.Zero;
        graphic.UiRect.AnchorMax = Vector2.One;
        graphic.UiRect.SizeDelta = Vector2.Zero;
        return graphic;
    }

    private static SpriteRenderer CreateCard(Color color, Vector3 position)
    {
        var white = new Texture(1, 1);
        white.SetPixel(0, 0, Color.White);
        white.Apply();
        var card = new SceneObject("Card");
        card.Transform.Position = position;
        var renderer = card.Add<SpriteRenderer>();
        renderer.Sprite = new Sprite(white, new Rect(0, 0, 1, 1), new Vector2(0.5f), 1);
        renderer.Color = color;
        return renderer;
    }

    private static Sprite CreateHalfEmptySprite()
    {
        var texture = new Texture(2, 1) { Filter = TextureFilter.Point };
        texture.SetPixel(0, 0, Color.White);
        texture.Apply();
        return new Sprite(texture, new Rect(0, 0, 2, 1), new Vector2(0.5f), 2);
    }

    private static void AssertNear(Color expected, Color actual) =>
        Assert.True(Vector4.Distance(expected, actual) < 0.03f, $"{actual.ToHex()} instead of {expected.ToHex()}");

    private sealed class TextureLoader : ScriptComponent
    {
        public AssetRequest<Texture> Request { get; } = ContentPack.LoadAsync<Texture>("Picture");

        protected override void EachFrame()
        {
            if (Request.IsDone || Clock.Real > 30)
                Application.Quit();
        }
    }

    private sealed class BlendFilter : ScriptComponent
    {
        private readonly Material _material = new(Shader.Find("AlphaBlend")!) { Color = Color.White.WithAlpha(0.5f) };

        protected override void FilterPicture(RenderTexture source, RenderTexture? target) => Gpu.Copy(source, target, _material);
    }

    private sealed class WhiteFilter : ScriptComponent
    {
        private readonly Material _material = new(Shader.Find("FadeToWhite")!);

        protected override void FilterPicture(RenderTexture source, RenderTexture? target)
        {
            // The picture is white at 10, so this is half way.
            _material.SetFloat("_WhiteValue", 5);
            Gpu.Copy(source, target, _material);
        }
    }
}
