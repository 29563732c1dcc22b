using System;
using System.Linq;

namespace GameEngine;

/// <summary>Maps <see cref="ShaderFeatures"/> to the preprocessor names that the shader sources test.</summary>
internal static class ShaderFeatureNames
{
    private static readonly (ShaderFeatures Feature, string Define)[] Names =
    [
        (ShaderFeatures.Skinned, "SKINNED"),
        (ShaderFeatures.AlphaTest, "ALPHA_TEST"),
        (ShaderFeatures.Shadows, "SHADOWS"),
        (ShaderFeatures.PixelClouds, "PIXEL_CLOUDS"),
        (ShaderFeatures.LightMapped, "LIGHT_MAPPED"),
        (ShaderFeatures.PaletteTexture, "PALETTE_TEXTURE"),
        (ShaderFeatures.LargeTriangles, "LARGE_TRIANGLES"),
        (ShaderFeatures.Glyphs, "GLYPHS"),
        (ShaderFeatures.Untextured, "UNTEXTURED"),
        (ShaderFeatures.PixelFog, "PIXEL_FOG"),
        (ShaderFeatures.FocusHole, "FOCUS_HOLE"),
    ];

    /// <summary>Returns the names of the features, separated by spaces.</summary>
    public static string DefinesOf(ShaderFeatures features) =>
        string.Join(' ', Names.Where(name => features.HasFlag(name.Feature)).Select(static name => name.Define));

    /// <summary>Returns the features whose names occur in a shader source.</summary>
    public static ShaderFeatures UsedIn(string source) => Names
        .Where(name => source.Contains(name.Define, StringComparison.Ordinal))
        .Aggregate(ShaderFeatures.None, static (all, name) => all | name.Feature);
}
