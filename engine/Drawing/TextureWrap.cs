namespace GameEngine;

/// <summary>The behaviour of a texture beyond its edges.</summary>
public enum TextureWrap
{
    /// <summary>The texture is repeated.</summary>
    Repeat,

    /// <summary>The texels at the edges are extended.</summary>
    Clamp,
}
