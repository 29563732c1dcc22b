using GameEngine;

namespace Tech.Engine;

/// <summary>A region of a texture atlas. Not used at present.</summary>
public sealed class TexturePart(Rect rect, string texture)
{
    public Rect Rect { get; } = rect;

    public string Texture { get; } = texture;
}
