namespace GameEngine;

/// <summary>The interpolation between the texels of a texture.</summary>
public enum TextureFilter
{
    /// <summary>No interpolation: each point has the colour of the nearest texel.</summary>
    Point,

    /// <summary>Bilinear interpolation.</summary>
    Smooth,
}
