namespace GameEngine;

/// <summary>How a texture looks between its pixels.</summary>
public enum TextureFilter
{
    Point,
    Smooth,
}
