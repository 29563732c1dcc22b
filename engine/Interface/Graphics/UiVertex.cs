using System.Numerics;

namespace GameEngine;

/// <summary>A vertex of a UI element's triangles, in the element's local space.</summary>
public struct UiVertex
{
    public Vector3 Position;
    public Vector2 Uv;
    public Color Color;

    /// <summary>The texture; null for that of the graphic's material, or for plain colour if it has none.</summary>
    public Texture? Texture;

    /// <summary>Whether the texture is a distance field of glyphs and not a picture.</summary>
    public bool IsGlyph;

    /// <summary>The values for the glyph shader. x is the index of the colour channel plus the softness of the edge, and y is the growth.</summary>
    /// <remarks>Softness and growth are in em.</remarks>
    public Vector2 GlyphParameters;
}
