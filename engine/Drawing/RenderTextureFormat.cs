namespace GameEngine;

/// <summary>The pixel format of a render texture.</summary>
public enum RenderTextureFormat
{
    /// <summary>Eight bits for each of red, green, blue and alpha.</summary>
    Argb32,

    /// <summary>Eight bits for each of red, green and blue. Pixels are read back as opaque.</summary>
    Rgb24,

    /// <summary>A 16-bit colour without alpha. OpenGL 3.3 need not support it as a target, so it is stored as <see cref="Rgb24"/>.</summary>
    Rgb565,
}
