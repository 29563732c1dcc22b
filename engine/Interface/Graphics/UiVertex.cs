using System.Numerics;

namespace GameEngine;

/// <summary>A vertex of a UI element's triangles, in the element's local space.</summary>
public struct UiVertex
{
    public Vector3 Position;
    public Vector2 Uv;
    public Color Color;

    /// <summary>The texture; null for plain colour.</summary>
    public Texture? Texture;

    /// <summary>Whether the texture is a distance field of glyphs and not a picture.</summary>
    public bool IsGlyph;

    /// <summary>The values for the glyph shader: the colour channel's index plus the softness of the edge (x), and the growth (y), both in em.</summary>
    public Vector2 GlyphParameters;
}
