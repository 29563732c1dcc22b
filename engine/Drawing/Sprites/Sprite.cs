using System.Numerics;

namespace GameEngine;

/// <summary>A region of a texture that is drawn as a 2D image.</summary>
/// <param name="texture">The texture that contains the image.</param>
/// <param name="area">The region in pixels, from the texture's lower left corner.</param>
/// <param name="pivot">The point at the object's position, from (0, 0) in the lower left corner to (1, 1).</param>
/// <param name="pixelsPerUnit">The number of pixels per metre.</param>
/// <param name="border">The widths of the edges that keep their size when the sprite is stretched: left, bottom, right and top, in pixels.</param>
/// <param name="name">The name; empty uses that of the texture.</param>
public sealed class Sprite(
    Texture texture,
    Rect area,
    Vector2 pivot,
    float pixelsPerUnit = Sprite.DefaultPixelsPerUnit,
    Vector4 border = default,
    string name = "")
    : EngineObject(name.Length > 0 ? name : texture.Name)
{
    public const float DefaultPixelsPerUnit = 100;

    private bool _isRimKnown;
    private bool _isCentreKnown;

    /// <summary>Creates a sprite from a whole texture, with the pivot in its centre.</summary>
    public Sprite(Texture texture) : this(texture, new Rect(0, 0, texture.Width, texture.Height), new Vector2(0.5f))
    {
    }

    public Texture Texture { get; } = texture;

    public Rect Area { get; } = area;

    public Vector2 Pivot { get; } = pivot;

    public float PixelsPerUnit { get; } = pixelsPerUnit;

    public Vector4 Border { get; } = border;

    /// <summary>The size in metres when the sprite is not stretched.</summary>
    public Vector2 Size => Area.Size / PixelsPerUnit;

    /// <summary>The transparent part of each border beside the centre, in pixels; null if the centre itself is not opaque.</summary>
    internal Vector4? TransparentRim
    {
        get
        {
            if (!_isRimKnown)
                field = SlicedOpacity.RimOf(this);
            _isRimKnown = true;
            return field;
        }
    }

    /// <summary>The colour of the area inside the borders; null if it is not opaque or has several colours.</summary>
    internal Color? PlainCentre
    {
        get
        {
            if (!_isCentreKnown)
                field = SlicedOpacity.PlainCentreOf(this);
            _isCentreKnown = true;
            return field;
        }
    }
}
