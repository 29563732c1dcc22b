namespace GameEngine;

/// <summary>Baked lighting, which surfaces sample at their second texture coordinates. No scene has any at present.</summary>
public sealed class LightMap
{
    /// <summary>All light maps in use. Renderers refer to them by index.</summary>
    public static LightMap[] All { get; set; } = [];

    public Texture? Color { get; set; }
}
