using System.Collections.Generic;

namespace GameEngine;

/// <summary>All shaders by key. README.md says what each is for.</summary>
internal static class ShaderTable
{
    private static readonly ShaderKind ButtonDown = new("interface", "PRESSED", BlendKind.Over) { ShowsBack = true };

    public static IReadOnlyDictionary<string, ShaderKind> Kinds { get; } = new Dictionary<string, ShaderKind>
    {
        ["VaskelShader"] = new("lit"),
        ["VaskelShaderAlpha"] = new("lit", "SEE_THROUGH", BlendKind.Over),
        ["VaskelShaderPulse"] = new("lit", "PULSE"),
        ["RecolorDiffuse"] = new("lit", "DIFFUSE"),
        ["PaletteSwapper"] = new("lit", "PALETTE"),
        ["FourChannelBlend"] = new("lit", "CHANNELS"),
        ["VertexBlend"] = new("lit", "VERTEX_COLORS"),
        ["VertexBlend3WithAlpha"] = new("lit", "VERTEX_COLORS TEXTURES SEE_THROUGH", BlendKind.Over),
        ["EaselShader"] = new("lit", "PAPER"),

        ["Unlit"] = new("unlit"),
        ["UnlitTransparent"] = new("unlit", "SEE_THROUGH", BlendKind.Over),
        ["UnlitTransparentDoubleSide"] = new("unlit", "SEE_THROUGH", BlendKind.Over) { ShowsBack = true },
        ["UnlitTransparentCutoutWithTint"] = new("unlit", "CUTOUT") { Queue = 2450, Cutout = 0.5f },
        ["UnlitTransparentCutoutWithTintDoubleSide"] = new("unlit", "CUTOUT") { Queue = 2450, Cutout = 0.5f, ShowsBack = true },
        ["UnlitWithLightmaps"] = new("unlit", "LIGHT_MAP"),
        ["VertexColor"] = new("unlit", "VERTEX_COLORS"),
        ["VertexOffsetVertColor"] = new("unlit", "VERTEX_COLORS SWAY"),
        ["ScrollingUVs"] = new("unlit", "SEE_THROUGH", BlendKind.Over) { ShowsBack = true },
        ["AdditiveScrollable"] = new("unlit", "ADDITIVE", BlendKind.Add) { ShowsBack = true },
        ["DefaultScroll"] = new("unlit", "SEE_THROUGH", BlendKind.Over) { ShowsBack = true },
        ["GridShader"] = new("unlit", "SEE_THROUGH GRID", BlendKind.Over) { ShowsBack = true },
        ["LineShader"] = new("unlit", "SEE_THROUGH", BlendKind.Over) { ShowsBack = true },
        ["Silhouette"] = new("unlit", "SEE_THROUGH FLAT", BlendKind.Over),
        ["Outline"] = new("unlit", "FLAT OUTLINE") { HidesFront = true },
        ["CircleTap"] = new("unlit", "SEE_THROUGH RING", BlendKind.Over) { ShowsBack = true },

        ["SpriteShader"] = new("sprite", "", BlendKind.Over) { ShowsBack = true },
        ["SpriteShaderCorrectAlpha"] = new("sprite", "", BlendKind.Over) { ShowsBack = true },
        ["SpriteShaderSolidColor"] = new("sprite", "SOLID", BlendKind.Over) { ShowsBack = true },
        ["SpriteOutline"] = new("sprite", "OUTLINE", BlendKind.Over) { ShowsBack = true },
        ["GrayScale"] = new("sprite", "GRAY", BlendKind.Over) { ShowsBack = true },
        ["AnimatedMask"] = new("sprite", "THRESHOLD", BlendKind.Over) { ShowsBack = true },
        ["StencilNoColor"] = new("sprite", "", BlendKind.Over) { ShowsBack = true, WritesColor = false, Cutout = 0.1f },

        ["DefaultUI"] = new("interface", "", BlendKind.Over) { ShowsBack = true },
        ["UnlitButtonDown"] = ButtonDown,
        ["Velmont/Unlit/ButtonDown"] = ButtonDown,
        ["TutorialOverlay"] = new("interface", "OVERLAY", BlendKind.Over) { ShowsBack = true },

        ["ParticleAdditiveNoDepth"] = new("particle", "ADDITIVE", BlendKind.Add) { ShowsBack = true },
        ["ParticleAdditiveNoDepthCullable"] = new("particle", "ADDITIVE", BlendKind.Add),
        ["ParticleAlphaNoDepth"] = new("particle", "", BlendKind.Over) { ShowsBack = true },
        ["ParticleMultiplyNoDepth"] = new("particle", "MULTIPLY", BlendKind.Multiply) { ShowsBack = true },

        ["Water"] = new("water", "", BlendKind.Over),
        ["FishingWaterSurface"] = new("water", "WAVES", BlendKind.Over),
        ["UnderwaterShader"] = new("water", "UPRIGHT", BlendKind.Over) { ShowsBack = true },
        ["WaterRipplesShader"] = new("water", "RINGS", BlendKind.Over) { ShowsBack = true },

        ["FinalRender"] = new("picture") { ShowsBack = true, TestsDepth = false },
        ["BlitShader"] = new("picture") { ShowsBack = true, TestsDepth = false },
        ["AlphaBlend"] = new("picture", "BLEND", BlendKind.Over) { ShowsBack = true, TestsDepth = false },
        ["AdditiveBlend"] = new("picture", "ADDITIVE", BlendKind.Add) { ShowsBack = true, TestsDepth = false },
        ["FadeToWhite"] = new("picture", "WHITEN") { ShowsBack = true, TestsDepth = false },
        ["BlackBorderDrawer"] = new("picture", "BORDERS", BlendKind.Over) { ShowsBack = true, TestsDepth = false },
    };
}
