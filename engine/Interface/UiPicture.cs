using System.Collections.Generic;

namespace GameEngine;

/// <summary>Shows a texture, or a part of it, in its rectangle.</summary>
public sealed class UiPicture : UiGraphic
{
    private Texture? _texture;
    private Rect _textureRect = new(0, 0, 1, 1);

    public Texture? Texture
    {
        get => _texture;
        set
        {
            _texture = value;
            Redraw();
        }
    }

    /// <summary>The part that is shown, each side from 0 to 1; beyond that a repeating texture repeats.</summary>
    public Rect TextureRect
    {
        get => _textureRect;
        set
        {
            _textureRect = value;
            Redraw();
        }
    }

    protected override void Fill(List<UiVertex> triangles) =>
        triangles.AddQuad(UiRect.Rect, _textureRect, Color, _texture.Exists() ? _texture : null);
}
