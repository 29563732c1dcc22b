using System.Numerics;

namespace GameEngine;

/// <summary>A region of a texture that is drawn as a 2D image.</summary>
/// <param name="texture">The texture that holds the picture.</param>
/// <param name="area">The part in pixels of the texture, from its lower left.</param>
/// <param name="pivot">The point that lies at the object's place, from (0, 0) lower left to (1, 1).</param>
/// <param name="pixelsPerUnit">Pixels to a metre.</param>
/// <param name="border">The corners that keep their size when the sprite is stretched: left, bottom, right, top, in pixels.</param>
/// <param name="name">The name.</param>
public sealed class Sprite(Texture texture, Rect area, Vector2 pivot, float pixelsPerUnit = 100, Vector4 border = default, string name = "")
    : EngineObject(name.Length > 0 ? name : texture.Name)
{
    private bool _isRimKnown;
    private bool _isCentreKnown;

    /// <summary>The whole texture with its pivot in the middle.</summary>
    public Sprite(Texture texture) : this(texture, new Rect(0, 0, texture.Width, texture.Height), new Vector2(0.5f))
    {
    }

    public Texture Texture { get; } = texture;

    public Rect Area { get; } = area;

    public Vector2 Pivot { get; } = pivot;

    public float PixelsPerUnit { get; } = pixelsPerUnit;

    public Vector4 Border { get; } = border;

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

    /// <summary>The colour of the part inside the borders; null if that is not the same opaque colour everywhere.</summary>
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

    /// <summary>In metres, unstretched.</summary>
    public Vector2 Size => Area.Size / PixelsPerUnit;
}
