namespace GameEngine;

/// <summary>How a texture is interpolated between texels.</summary>
public enum TextureFilter
{
    Point,
    Smooth,
}
