using System.Collections.Generic;
using System.Linq;
using GameEngine;
using static GameEngine.WarmUpTraits;

namespace Client;

/// <summary>Lists the shader variants that the first views of the program draw, so that the engine can compile them behind the loading screen.</summary>
/// <remarks>The size of a texture matters only in whether a side is a power of two, such as 4, or not, such as 3.</remarks>
internal static class ShaderVariants
{
    public static IEnumerable<WarmUpDraw> All() => IntroDraws().Concat(RoomDraws()).Concat(VillageDraws()).Concat(EffectDraws());

    /// <summary>The gender selection screen and the flight into the school, which ends in white.</summary>
    private static IEnumerable<WarmUpDraw> IntroDraws()
    {
        foreach (var palette in Palettes())
        {
            yield return new("VaskelShader", palette, Shadows | Skinned);
            yield return new("VaskelShader", palette, Shadows | Rigid);
        }

        yield return new("EyeShader", Picture(3, 4), Shadows | Skinned);
        yield return new("RecolorDiffuse", Picture(3, 3), Shadows | Skinned);
        yield return new("VaskelShaderAlpha", Picture(3, 3), Shadows | Skinned);
        yield return new("VaskelShader", Palettes()[0], Shadows | Large);
        yield return new("UnlitTransparent", Picture(4, 4), Shadows | Rigid);
        yield return new("FadeToWhite", new Texture(3, 3), NoDepthTest | CopiesWindow);
    }

    private static IEnumerable<WarmUpDraw> RoomDraws()
    {
        // The walls and the painted ceiling.
        yield return new("RecolorDiffuse", Tile(), Shadows | Large);
        yield return new("Unlit", Tile(), Shadows | Rigid);

        // The mirror of the wardrobe, which has no shadows.
        yield return new("RecolorDiffuse", Tile(), OffScreen | Large | WithSky);
        yield return new("VaskelShader", Palettes()[0], OffScreen | Skinned);
        yield return new("EyeShader", Picture(3, 4), OffScreen | Skinned);
        yield return new("VaskelShaderAlpha", Picture(3, 3), OffScreen | Skinned);
        yield return new("RecolorDiffuse", Picture(3, 3), OffScreen | Skinned);
        yield return new("VaskelShader", Palettes()[0], OffScreen | Rigid);
        yield return new("VaskelShader", Palettes()[0], OffScreen | Large);
        yield return new("UnlitTransparent", Picture(4, 4), OffScreen | Rigid);

        // The transition to the next area, and what is first seen there.
        yield return new("WipeHole", null, NoDepthTest | OffScreen);
        yield return new("WipeCover", new Texture(3, 3), NoDepthTest);
        yield return new("VaskelShaderAlpha", Picture(4, 4), Shadows | Skinned);
        yield return new("VaskelShader", Palettes()[0], Shadows | Rigid | HidesFocus);
        yield return new("VaskelShader", Palettes()[0], Shadows | Skinned | HidesFocus);
        yield return new("HiddenShape", null, Skinned);
    }

    private static IEnumerable<WarmUpDraw> VillageDraws()
    {
        yield return new("VaskelShader", Palettes()[0], Shadows | Large | CloudsAndFog);
        yield return new("VaskelShader", Tile(), Shadows | Large | CloudsAndFog);
        // The paths.
        yield return new("RecolorDiffuse", Tile(), Shadows | Rigid);
        yield return new("Horizon", Tile(), Shadows | Large | CloudsAndFog | WithSky);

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

    /// <summary>Returns a palette whose width is not a power of two, and one whose width is.</summary>
    private static Texture[] Palettes() => [new(3, 16) { IsPalette = true }, new(4, 16) { IsPalette = true }];

    private static Texture Picture(int width, int height) => new(width, height) { HasMipmaps = true };

    private static Texture Tile() => new(4, 4) { HasMipmaps = true, Wrap = TextureWrap.Repeat };
}
