namespace GameEngine;

/// <summary>The locations of the vertex attributes, as declared in frame.glsl.</summary>
internal static class GlAttributes
{
    public const uint Position = 0;
    public const uint Normal = 1;
    public const uint Uv = 2;

    /// <summary>The colour of generated vertices. Meshes have <see cref="MeshColor"/> instead.</summary>
    public const uint Tint = 3;

    /// <summary>The <see cref="DrawVertex.GlyphParameters"/> of generated vertices.</summary>
    public const uint GlyphParameters = 4;

    public const uint SecondUv = 5;
    public const uint BoneIndices = 6;
    public const uint BoneWeights = 7;
    public const uint MeshColor = 8;
}
