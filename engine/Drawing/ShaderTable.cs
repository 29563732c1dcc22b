/*
 * Decides, for each material shader key, which GLSL source is used, with which preprocessor names,
 * blending and render state. Shader.Find looks a key up here once and keeps the result, even the
 * null for an unknown key; Shader.Keys lists the same keys. The Shader that it creates holds the
 * entry and loads the text through ShaderSource.Of, so entries with the same source share one
 * parsed text and differ only in their defines and state. The table is filled when the class is
 * initialised and is only read afterwards.
 */
using System.Collections.Generic;

namespace GameEngine;

/// <summary>The table of the shaders that materials can use, by key. README.md describes them.</summary>
internal static class ShaderTable
{
    /// <summary>
    /// Two keys below share this one entry, so a change here reaches both, although Shader.Find
    /// still creates a separate Shader for each key. It must stay above Kinds: static initialisers
    /// run in textual order, and if it came later, both keys would map to null and the Shader
    /// constructor would fail on kind.Source.
    /// </summary>
    private static readonly ShaderKind ButtonDown = new("interface", "PRESSED", BlendKind.Over) { Faces = Faces.Both };

    /// <summary>
    /// The first argument must name a file in Shaders/, or the first Find of that key throws
    /// FileNotFoundException. It also selects behaviour: "lit" sets IsLit, "interface" sets
    /// IsInterface, and "picture" without defines counts as a plain copy. Queue follows from the
    /// blending unless an entry sets it: "Unlit" gets 2000 and "Water" 3000, while "Horizon" moves
    /// from 2000 to 2450 and "HiddenShape" from 3000 to 2600. Keys are case-sensitive, and a
    /// repeated key silently replaces the earlier entry. ShaderWarmUp relies on "DefaultUI" and
    /// "AdditiveUI" being present. Only the "picture" entries turn the depth test off.
    /// </summary>
    public static IReadOnlyDictionary<string, ShaderKind> Kinds { get; } = new Dictionary<string, ShaderKind>
    {
        ["VaskelShader"] = new("lit"),
        ["VaskelShaderAlpha"] = new("lit", "SEE_THROUGH", BlendKind.Over),
        ["VaskelShaderPulse"] = new("lit", "PULSE"),
        ["RecolorDiffuse"] = new("lit") { Shines = false },
        ["PaletteSwapper"] = new("lit", "PALETTE"),
        ["FourChannelBlend"] = new("lit", "CHANNELS"),
        ["VertexBlend"] = new("lit", "VERTEX_COLORS"),
        ["VertexBlend3WithAlpha"] = new("lit", "VERTEX_COLORS TEXTURES SEE_THROUGH", BlendKind.Over),
        ["EyeShader"] = new("lit", "FACING_VIEWER"),
        ["EaselShader"] = new("lit", "PAPER"),

        ["Unlit"] = new("unlit"),
        ["UnlitTransparent"] = new("unlit", "SEE_THROUGH", BlendKind.Over),
        ["UnlitTransparentDoubleSide"] = new("unlit", "SEE_THROUGH", BlendKind.Over) { Faces = Faces.Both },
        ["UnlitTransparentCutoutWithTint"] = new("unlit", "CUTOUT") { Queue = ShaderKind.CutoutQueue, Cutout = 0.5f },
        ["UnlitTransparentCutoutWithTintDoubleSide"] = new("unlit", "CUTOUT") { Queue = ShaderKind.CutoutQueue, Cutout = 0.5f, Faces = Faces.Both },
        ["Horizon"] = new("unlit", "DISTANT") { Queue = ShaderKind.CutoutQueue, Cutout = 0.5f },
        ["UnlitWithLightmaps"] = new("unlit", "LIGHT_MAP"),
        ["VertexColor"] = new("unlit", "VERTEX_COLORS"),
        ["VertexOffsetVertColor"] = new("unlit", "VERTEX_COLORS SWAY"),
        ["ScrollingUVs"] = new("unlit", "SEE_THROUGH", BlendKind.Over) { Faces = Faces.Both },
        ["AdditiveScrollable"] = new("unlit", "ADDITIVE", BlendKind.Add) { Faces = Faces.Both },
        ["DefaultScroll"] = new("unlit", "SEE_THROUGH", BlendKind.Over) { Faces = Faces.Both },
        ["GridShader"] = new("unlit", "SEE_THROUGH GRID", BlendKind.Over) { Faces = Faces.Both },
        ["LineShader"] = new("unlit", "SEE_THROUGH", BlendKind.Over) { Faces = Faces.Both },
        ["Silhouette"] = new("unlit", "SEE_THROUGH FLAT", BlendKind.Over),
        ["Outline"] = new("unlit", "OUTLINE") { Faces = Faces.Back },
        ["HiddenShape"] = new("unlit", "SEE_THROUGH HIDDEN", BlendKind.Over) { Queue = ShaderKind.HiddenShapeQueue, ShowsWhereHidden = true },
        ["CircleTap"] = new("unlit", "SEE_THROUGH RING", BlendKind.Over) { Faces = Faces.Both },

        ["SpriteShader"] = new("sprite", "", BlendKind.Over) { Faces = Faces.Both },
        ["SpriteShaderCorrectAlpha"] = new("sprite", "", BlendKind.Over) { Faces = Faces.Both },
        ["SpriteShaderSolidColor"] = new("sprite", "SOLID", BlendKind.Over) { Faces = Faces.Both },
        ["SpriteOutline"] = new("sprite", "OUTLINE", BlendKind.Over) { Faces = Faces.Both },
        ["SpriteDoubleOutline"] = new("sprite", "OUTLINE BORDER", BlendKind.Over) { Faces = Faces.Both },
        ["GrayScale"] = new("sprite", "GRAY", BlendKind.Over) { Faces = Faces.Both },
        ["AnimatedMask"] = new("sprite", "THRESHOLD", BlendKind.Over) { Faces = Faces.Both },
        ["StencilNoColor"] = new("sprite", "", BlendKind.Over) { Faces = Faces.Both, WritesColor = false, Cutout = 0.1f },

        ["DefaultUI"] = new("interface", "", BlendKind.Over) { Faces = Faces.Both },
        ["AdditiveUI"] = new("interface", "ADDITIVE", BlendKind.Add) { Faces = Faces.Both },
        ["UnlitButtonDown"] = ButtonDown,
        ["Velmont/Unlit/ButtonDown"] = ButtonDown,
        ["TutorialOverlay"] = new("interface", "OVERLAY", BlendKind.Over) { Faces = Faces.Both },
        ["TutorialDarkness"] = new("interface", "DARKNESS", BlendKind.Over) { Faces = Faces.Both },

        ["ParticleAdditiveNoDepth"] = new("particle", "ADDITIVE", BlendKind.Add) { Faces = Faces.Both },
        ["ParticleAdditiveNoDepthCullable"] = new("particle", "ADDITIVE", BlendKind.Add),
        ["ParticleAlphaNoDepth"] = new("particle", "", BlendKind.Over) { Faces = Faces.Both },
        ["ParticleMultiplyNoDepth"] = new("particle", "MULTIPLY", BlendKind.Multiply) { Faces = Faces.Both },

        ["Water"] = new("water", "", BlendKind.Over),
        ["FishingWaterSurface"] = new("water", "WAVES", BlendKind.Over),
        ["UnderwaterShader"] = new("water", "UPRIGHT", BlendKind.Over) { Faces = Faces.Both },
        ["WaterRipplesShader"] = new("water", "RINGS", BlendKind.Over) { Faces = Faces.Both },

        ["FinalRender"] = new("picture") { Faces = Faces.Both, TestsDepth = false },
        ["BlitShader"] = new("picture") { Faces = Faces.Both, TestsDepth = false },
        ["AlphaBlend"] = new("picture", "BLEND", BlendKind.Over) { Faces = Faces.Both, TestsDepth = false },
        ["AdditiveBlend"] = new("picture", "ADDITIVE", BlendKind.Add) { Faces = Faces.Both, TestsDepth = false },
        ["FadeToWhite"] = new("picture", "WHITEN") { Faces = Faces.Both, TestsDepth = false },
        ["WipeHole"] = new("picture", "HOLE") { Faces = Faces.Both, TestsDepth = false },
        ["WipeCover"] = new("picture", "COVER", BlendKind.Over) { Faces = Faces.Both, TestsDepth = false },
        ["BlackBorderDrawer"] = new("picture", "BORDERS", BlendKind.Over) { Faces = Faces.Both, TestsDepth = false },
    };
}
