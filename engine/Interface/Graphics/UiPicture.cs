using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Shows a texture, or a part of it, in its rectangle.</summary>
public sealed class UiPicture : UiGraphic
{
    private static readonly Rect Whole = new(0, 0, 1, 1);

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
    } = Whole;

    /// <summary>The part of the element, as fractions of its size, in which the texture is drawn. The rest is filled without it.</summary>
    /// <remarks>A software renderer fills a plain area much faster.</remarks>
    public Rect TexturedPart
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Redraw();
        }
    } = Whole;

    protected internal override void Fill(List<UiVertex> triangles)
    {
        var texture = Texture.Exists() ? Texture : null;
        if (texture == null || TexturedPart == Whole)
        {
            triangles.AddQuad(UiRect.Rect, TextureRect, Color, texture);
            return;
        }

        var area = UiRect.Rect;
        var lowerLeft = area.Position + area.Size * TexturedPart.Position;
        var upperRight = lowerLeft + area.Size * TexturedPart.Size;
        // Neighbours have exactly equal corners, so that there is no gap between them.
        AddPart(area.X, area.Y, area.Right, lowerLeft.Y, null);
        AddPart(area.X, upperRight.Y, area.Right, area.Top, null);
        AddPart(area.X, lowerLeft.Y, lowerLeft.X, upperRight.Y, null);
        AddPart(upperRight.X, lowerLeft.Y, area.Right, upperRight.Y, null);
        AddPart(lowerLeft.X, lowerLeft.Y, upperRight.X, upperRight.Y, texture);

        void AddPart(float left, float bottom, float right, float top, Texture? partTexture) => triangles.AddQuad(
            [new Vector2(left, bottom), new Vector2(left, top), new Vector2(right, top), new Vector2(right, bottom)],
            [UvAt(left, bottom), UvAt(left, top), UvAt(right, top), UvAt(right, bottom)],
            Color,
            partTexture);

        Vector2 UvAt(float x, float y) => TextureRect.Position + TextureRect.Size * (new Vector2(x, y) - area.Position) / area.Size;
    }
}
