namespace GameEngine;

/// <summary>The settings of a render texture. The pool reuses a texture only for equal settings.</summary>
/// <param name="Width">The width in pixels.</param>
/// <param name="Height">The height in pixels.</param>
/// <param name="DepthBits">With 0 there is no depth buffer. Any other value gives a depth buffer of 24 bits and a stencil buffer.</param>
/// <param name="Format">The pixel format.</param>
public readonly record struct RenderTextureDescriptor(
    int Width, int Height, int DepthBits = 24, RenderTextureFormat Format = RenderTextureFormat.Argb32)
{
    public RenderTextureReadWrite ReadWrite { get; init; }

    /// <summary>The number of samples per pixel, as far as the device supports it. 0 means the device's default, or 1 without a depth buffer.</summary>
    public int AntiAliasing { get; init; }
}
