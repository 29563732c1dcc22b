namespace GameEngine;

/// <summary>The pixel format of a render texture.</summary>
public enum RenderTextureFormat
{
    /// <summary>Eight bits for each of red, green, blue and alpha.</summary>
    Argb32,

    /// <summary>Without alpha; pixels are read back as opaque.</summary>
    Rgb24,

    /// <summary>Sixteen-bit floating point, for values beyond 0 to 1.</summary>
    ArgbHalf,

    /// <summary>Sixteen-bit colour without alpha. OpenGL 3.3 need not render to it, so it is stored as <see cref="Rgb24"/>.</summary>
    Rgb565,
}
