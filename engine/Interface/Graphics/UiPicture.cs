using System.Collections.Generic;

namespace GameEngine;

/// <summary>Shows a texture, or a part of it, in its rectangle.</summary>
public sealed class UiPicture : UiGraphic
{
    public Texture? Texture
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    }

    /// <summary>The part of the texture that is shown, in UV coordinates. A repeating texture repeats outside 0 to 1.</summary>
    public Rect TextureRect
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    } = new(0, 0, 1, 1);

    protected override void Fill(List<UiVertex> triangles) =>
        triangles.AddQuad(UiRect.Rect, TextureRect, Color, Texture.Exists() ? Texture : null);
}
