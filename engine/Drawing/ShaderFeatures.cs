using System;

namespace GameEngine;

/// <summary>Options that the device chooses for each draw call. Every combination is compiled as a shader variant of its own.</summary>
[Flags]
internal enum ShaderFeatures
{
    None = 0,
    Skinned = 1 << 0,

    /// <summary>Discards pixels below the cutout threshold, which rules out the early depth test.</summary>
    AlphaTest = 1 << 1,
    Shadows = 1 << 2,

    /// <summary>Cloud shadows are sampled per pixel instead of per vertex.</summary>
    PixelClouds = 1 << 3,
    LightMapped = 1 << 4,

    /// <summary>The main texture is a colour palette or missing, so the surface's colour is computed per vertex instead of per pixel.</summary>
    PaletteTexture = 1 << 5,

    /// <summary>The vertices are far apart, so light that depends on the camera's position would reveal the triangles.</summary>
    LargeTriangles = 1 << 6,
    Glyphs = 1 << 7,
    Untextured = 1 << 8,

    /// <summary>Fog is computed per pixel instead of per vertex.</summary>
    PixelFog = 1 << 9,

    /// <summary>Leaves a hole around the camera's focus.</summary>
    FocusHole = 1 << 10,
}
