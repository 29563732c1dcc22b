namespace GameEngine;

/// <summary>Light that was computed beforehand, as a picture that surfaces read at their second texture coordinates.</summary>
public sealed class LightMap
{
    /// <summary>All light maps in use. Renderers name theirs by its place here, so nothing shifts by itself.</summary>
    public static LightMap[] All { get; set; } = [];

    public Texture? Color { get; set; }
}
