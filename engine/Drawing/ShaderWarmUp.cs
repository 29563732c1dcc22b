using System.Collections.Generic;
using System.Diagnostics;
using System.Numerics;
using static GameEngine.WarmUpTraits;

namespace GameEngine;

/// <summary>Draws the common shader variants once behind the loading screen, so that their first real use does not delay a frame.</summary>
/// <remarks>
/// A software renderer generates machine code for every new combination of shader, render state, target format and texture settings, and
/// each takes tens of milliseconds. Even whether a texture's sides are powers of two makes a difference.
/// </remarks>
internal sealed class ShaderWarmUp
{
    /// <summary>
    /// The time for each drawn frame of a loading screen. While shaders are being compiled, its animation stutters, but the first views behind
    /// it do not.
    /// </summary>
    private const double BudgetMilliseconds = 40;

    /// <summary>Any length that makes <see cref="DrawItem.HasLargeTriangles"/> true.</summary>
    private const float WallLengthMetres = 100;

    private static readonly PixelArea OnePixel = new(0, 0, 1, 1);
    private static readonly DrawVertex[] EmptyTriangle = new DrawVertex[3];
    private static readonly Vector4[] OneBone = new Vector4[3];

    private readonly Mesh _rigid = new() { Positions = new Vector3[3], Triangles = [[0, 1, 2]] };
    private readonly Mesh _skinned = new() { Positions = new Vector3[3], BoneWeights = new BoneWeight[3], Triangles = [[0, 1, 2]] };
    private readonly RenderTexture _offScreen = new(3, 3, name: "Warm-up");
    private readonly Queue<WarmUpDraw> _remaining = new(InterfaceDraws());
    private bool _hasBegun;

    /// <summary>Draws the variant of texts, and uploads their glyph page.</summary>
    /// <remarks>Call it with the first picture. The texts follow some frames later, once their fonts have loaded.</remarks>
    public void DrawText(IGraphicsDevice device) => Draw(device, new("DefaultUI", GlyphAtlas.Shared.Page, NoDepthTest | Glyphs));

    /// <summary>Adds the variants that the program is going to draw, in the order in which they first appear.</summary>
    public void Add(IEnumerable<WarmUpDraw> draws)
    {
        foreach (var draw in draws)
            _remaining.Enqueue(draw);
    }

    /// <summary>Draws some of the remaining variants, for about <see cref="BudgetMilliseconds"/>.</summary>
    /// <remarks>The first call also draws all those of the first screens.</remarks>
    public void Continue(IGraphicsDevice device)
    {
        if (!_hasBegun)
        {
            _hasBegun = true;
            foreach (var draw in FirstScreenDraws())
                Draw(device, draw);
        }

        var start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start).TotalMilliseconds < BudgetMilliseconds && _remaining.TryDequeue(out var draw))
            Draw(device, draw);
    }

    /// <summary>The variants of the first screens. They are drawn all at once, because the first loading screen may last only a few frames.</summary>
    private static IEnumerable<WarmUpDraw> FirstScreenDraws()
    {
        var glyphPage = new Texture(4, 4);
        yield return new("DefaultUI", Picture(4, 4), NoDepthTest);
        yield return new("DefaultUI", Picture(4, 4), NoDepthTest | WritesMask);
        yield return new("DefaultUI", Picture(3, 3), NoDepthTest | InsideMask);
        yield return new("DefaultUI", glyphPage, NoDepthTest | InsideMask | Glyphs);
        yield return new("AdditiveUI", Picture(3, 3), NoDepthTest | InsideMask);
    }

    private static IEnumerable<WarmUpDraw> InterfaceDraws()
    {
        yield return new("DefaultUI", null, NoDepthTest);
        yield return new("DefaultUI", null, NoDepthTest | Opaque);
        yield return new("DefaultUI", Picture(3, 4), NoDepthTest);
        yield return new("DefaultUI", Picture(4, 3), NoDepthTest);
        yield return new("DefaultUI", Picture(3, 3), NoDepthTest | WritesMask);
        yield return new("DefaultUI", new Texture(3, 3), NoDepthTest | InsideMask);
    }

    private static Texture Picture(int width, int height) => new(width, height) { HasMipmaps = true };

    // The triangle has no area, so it does not change any pixels. The sky fills one pixel, which the loading screen covers.
    private void Draw(IGraphicsDevice device, WarmUpDraw draw)
    {
        var item = ItemOf(draw);
        device.SetBones(OneBone);
        device.SetVertices(EmptyTriangle);
        if (draw.Traits.HasFlag(Shadows))
        {
            device.BeginMovingShadows();
            device.DrawShadowCaster(item);
            device.MergeShadows(null, [OnePixel]);
        }

        if (draw.Traits.HasFlag(CopiesWindow))
            CopyWindow(device);
        device.SetTarget(draw.Traits.HasFlag(OffScreen) ? _offScreen : null, OnePixel);
        device.SetView(new ViewValues
        {
            Shadows = draw.Traits.HasFlag(Shadows) ? Vector4.One : Vector4.Zero,
            Clouds = draw.Traits.HasFlag(CloudsAndFog) ? Vector4.One : Vector4.Zero,
            Fog = draw.Traits.HasFlag(CloudsAndFog) ? Vector4.One : Vector4.Zero,
        });
        device.Draw(item, item.Material.Shader);
        if (draw.Traits.HasFlag(WithSky))
            device.DrawSky(Matrix4x4.Identity);
    }

    /// <summary>Copies the window as image effects do, which a software renderer implements with a shader of its own.</summary>
    private static void CopyWindow(IGraphicsDevice device)
    {
        var picture = RenderTexture.GetTemporary(Window.Width, Window.Height, name: "Picture");
        device.Copy(null, picture);
        RenderTexture.ReleaseTemporary(picture);
    }

    private DrawItem ItemOf(WarmUpDraw draw)
    {
        var traits = draw.Traits;
        var rigidMesh = traits.HasFlag(Rigid) ? _rigid : null;
        var material = new Material(Shader.Find(draw.Shader)!) { MainTexture = draw.Texture };
        // Only the shader of the wipe reads it.
        material.SetTexture("_PatternTex", new Texture(4, 4) { HasMipmaps = true, Wrap = TextureWrap.Repeat });
        return new DrawItem(material, new DrawOrder(0, material.Queue, 0))
        {
            Clip = new DrawClip(default, traits.HasFlag(InsideMask) ? 1 : 0, traits.HasFlag(WritesMask)),
            Mesh = traits.HasFlag(Skinned) ? _skinned : rigidMesh,
            FirstBone = traits.HasFlag(Skinned) ? 0 : -1,
            LongestEdge = traits.HasFlag(Large) ? WallLengthMetres : 0,
            VertexCount = EmptyTriangle.Length,
            IsGlyphs = traits.HasFlag(Glyphs),
            IsUntextured = draw.Texture == null,
            HidesFocus = traits.HasFlag(HidesFocus),
            IgnoresDepth = traits.HasFlag(NoDepthTest),
            OpaqueArea = traits.HasFlag(Opaque) ? OnePixel : default,
        };
    }
}
