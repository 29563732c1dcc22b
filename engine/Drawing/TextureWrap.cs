namespace GameEngine;

/// <summary>How a texture is sampled beyond its edges.</summary>
public enum TextureWrap
{
    Repeat,
    Clamp,
}
