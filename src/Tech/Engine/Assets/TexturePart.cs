using GameEngine;

namespace Tech.Engine;

/// <summary>A part of a larger texture that holds many pictures.</summary>
public sealed class TexturePart(Rect rect, string texture)
{
    public Rect Rect { get; } = rect;

    public string Texture { get; } = texture;
}
