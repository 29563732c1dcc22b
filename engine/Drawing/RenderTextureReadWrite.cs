namespace GameEngine;

/// <summary>The colour space that a render texture is meant for.</summary>
/// <remarks>All shaders calculate with colours as they are displayed, so nothing is converted in either direction.</remarks>
public enum RenderTextureReadWrite
{
    Default,
    Linear,
    Srgb,
}
