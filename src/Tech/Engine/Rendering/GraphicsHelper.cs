using GameEngine;

namespace Tech.Engine.Rendering;

/// <summary>Draws textures onto textures. Not used at present.</summary>
public static class GraphicsHelper
{
    /// <summary>Fills a texture with another one, drawn with a material.</summary>
    public static void Blit(Texture source, RenderTexture dest, Material material) => Gpu.Copy(source, dest, material);
}
