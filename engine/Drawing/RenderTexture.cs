namespace GameEngine;

/// <summary>A texture that cameras draw into.</summary>
public sealed class RenderTexture(int width, int height, int depthBits = 24, string name = "") : Texture(width, height, name)
{
    public int DepthBits { get; } = depthBits;
}
