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
    private Queue<WarmUpDraw>? _remaining;

    /// <summary>Draws the variant of texts, and uploads their glyph page.</summary>
    /// <remarks>Call it with the first picture. The texts follow some frames later, once their fonts have loaded.</remarks>
    public void DrawText(IGraphicsDevice device) => Draw(device, new("DefaultUI", GlyphAtlas.Shared.Page, NoDepthTest | Glyphs));

    /// <summary>Draws some of the remaining variants, for about <see cref="BudgetMilliseconds"/>.</summary>
    public void Continue(IGraphicsDevice device)
    {
        if (_remaining == null)
        {
            _remaining = new Queue<WarmUpDraw>([.. InterfaceDraws(), .. IntroDraws(), .. RoomDraws(), .. VillageDraws(), .. EffectDraws()]);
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

    /// <summary>The figure choice and the flight into the school, which ends in white.</summary>
    private static IEnumerable<WarmUpDraw> IntroDraws()
    {
        foreach (var palette in Palettes())
        {
            yield return new("VaskelShader", palette, Shadows | Skinned);
            yield return new("VaskelShader", palette, Shadows | Rigid);
        }

        yield return new("VaskelShader", Picture(3, 4), Shadows | Skinned);
        yield return new("VaskelShaderAlpha", Picture(3, 3), Shadows | Skinned);
        yield return new("VaskelShader", Palettes()[0], Shadows | Large);
        yield return new("UnlitTransparent", Picture(4, 4), Shadows | Rigid);
        yield return new("FadeToWhite", new Texture(3, 3), NoDepthTest | CopiesWindow);
    }

    private static IEnumerable<WarmUpDraw> RoomDraws()
    {
        // The walls and the painted ceiling.
        yield return new("RecolorDiffuse", Tile(4, 4), Shadows | Large);
        yield return new("Unlit", Tile(4, 4), Shadows | Rigid);

        // The mirror of the wardrobe, which has no shadows.
        yield return new("RecolorDiffuse", Tile(4, 4), OffScreen | Large | WithSky);
        yield return new("VaskelShader", Palettes()[0], OffScreen | Skinned);
        yield return new("VaskelShader", Picture(3, 4), OffScreen | Skinned);
        yield return new("VaskelShaderAlpha", Picture(3, 3), OffScreen | Skinned);
        yield return new("RecolorDiffuse", Picture(3, 3), OffScreen | Skinned);
        yield return new("VaskelShader", Palettes()[0], OffScreen | Rigid);
        yield return new("VaskelShader", Palettes()[0], OffScreen | Large);
        yield return new("UnlitTransparent", Picture(4, 4), OffScreen | Rigid);

        // The way into the next room.
        yield return new("WipeHole", null, NoDepthTest | OffScreen);
        yield return new("WipeCover", new Texture(3, 3), NoDepthTest);
        yield return new("VaskelShaderAlpha", Picture(4, 4), Shadows | Skinned);
        yield return new("VaskelShader", Palettes()[0], Shadows | Rigid | HidesFocus);
        yield return new("HiddenShape", null, Skinned);
    }

    private static IEnumerable<WarmUpDraw> VillageDraws()
    {
        yield return new("VaskelShader", Palettes()[0], Shadows | Large | CloudsAndFog);
        yield return new("VaskelShader", Tile(4, 4), Shadows | Large | CloudsAndFog);
        yield return new("Horizon", Tile(4, 4), Shadows | Large | CloudsAndFog | WithSky);

        // Models in the distance, which the shadow map does not reach.
        yield return new("VaskelShader", Palettes()[0], Large | CloudsAndFog);
        foreach (var palette in Palettes())
        {
            yield return new("VaskelShader", palette, Rigid);
            yield return new("VaskelShader", palette, Skinned);
        }
    }

    private static IEnumerable<WarmUpDraw> EffectDraws()
    {
        yield return new("SpriteShader", Picture(4, 4));
        yield return new("SpriteShader", Picture(3, 3));
        yield return new("ParticleAlphaNoDepth", Picture(4, 4));
        yield return new("ParticleAlphaNoDepth", Picture(4, 4), Rigid);
        yield return new("SpriteOutline", Picture(4, 4));
        yield return new("TutorialDarkness", new Texture(3, 3), NoDepthTest);
        yield return new("TutorialDarkness", null, NoDepthTest);
        yield return new("AlphaBlend", Picture(4, 4), NoDepthTest | OffScreen);
        yield return new("DefaultUI", new Texture(4, 4), Glyphs);
        yield return new("DefaultUI", new Texture(4, 4), NoDepthTest | InsideMask);
        yield return new("ParticleAlphaNoDepth", Picture(4, 4), OffScreen);
        yield return new("LineShader", new Texture(1, 1));
        yield return new("SpriteOutline", Picture(3, 4));
        yield return new("SpriteDoubleOutline", Picture(4, 4));
        yield return new("RecolorDiffuse", Picture(4, 4), Shadows | Rigid);
        yield return new("Unlit", Picture(4, 4), Shadows | Rigid);
    }

    /// <summary>Palettes of both kinds that the vertex shaders distinguish.</summary>
    private static Texture[] Palettes() => [new(3, 16) { IsPalette = true }, new(4, 16) { IsPalette = true }];

    private static Texture Picture(int width, int height) => new(width, height) { HasMipmaps = true };

    private static Texture Tile(int width, int height) => new(width, height) { HasMipmaps = true, Wrap = TextureWrap.Repeat };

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
        material.SetTexture("_PatternTex", Tile(4, 4));
        return new DrawItem
        {
            Material = material,
            Order = new DrawOrder(0, material.Queue, 0),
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
            FirstCulledIndex = -1,
            LightMapIndex = -1,
        };
    }
}
