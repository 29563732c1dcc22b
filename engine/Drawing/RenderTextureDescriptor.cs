namespace GameEngine;

/// <summary>The settings of a render texture. The pool reuses a texture only for equal settings.</summary>
/// <param name="Width">In pixels.</param>
/// <param name="Height">In pixels.</param>
/// <param name="DepthBits">0: no depth buffer; otherwise there is one, always with a stencil.</param>
/// <param name="Format">The format of a pixel.</param>
public readonly record struct RenderTextureDescriptor(
    int Width, int Height, int DepthBits = 24, RenderTextureFormat Format = RenderTextureFormat.Argb32)
{
    public RenderTextureReadWrite ReadWrite { get; init; }

    /// <summary>Samples per pixel, at most as many as the device has. With 0 the device chooses.</summary>
    public int AntiAliasing { get; init; }
}
