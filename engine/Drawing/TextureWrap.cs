namespace GameEngine;

/// <summary>How a texture goes on beyond its edges.</summary>
public enum TextureWrap
{
    Repeat,
    Clamp,
}
