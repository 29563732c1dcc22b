using System.Numerics;

namespace GameEngine;

/// <summary>A corner of the triangles that an interface element is drawn with, in the element's own space.</summary>
public struct UiVertex
{
    public Vector3 Position;
    public Vector2 Uv;
    public Color Color;

    /// <summary>The texture that the corner is painted from; null is plain colour.</summary>
    public Texture? Page;

    /// <summary>Whether the page holds distances to the edge of glyphs instead of a picture.</summary>
    public bool IsGlyph;

    /// <summary>Free for what the shader needs to know of glyphs.</summary>
    public Vector2 Detail;
}
