namespace GameEngine;

/// <summary>The colour space that a render texture is meant for.</summary>
/// <remarks>It has no effect on the picture, because shaders read and write all colours as they are stored, without gamma conversion.</remarks>
public enum RenderTextureReadWrite
{
    Default,
    Linear,
    Srgb,
}
