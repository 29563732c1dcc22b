/*
 * Holds the settings of a sprite and derives its world bounds from the sprite's pivot, the size
 * that its mode selects and the object's transform.
 */
using System.Numerics;

namespace GameEngine;

/// <summary>Draws a sprite in the plane of its object.</summary>
public sealed class SpriteDrawer : Drawer
{
    public Sprite? Sprite { get; set; }

    public Color Color { get; set; } = Color.White;

    public SpriteMode Mode { get; set; }

    /// <summary>In metres; counts for sliced and tiled sprites.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    public MaskUse MaskUse { get; set; }

    public override Bounds Bounds
    {
        get
        {
            if (Sprite == null)
                return new Bounds(Transform.Position, Transform.Position);
            var size = Mode == SpriteMode.Simple ? Sprite.Size : Size;
            // Puts the pivot at the local origin: pivot (0.5, 0.5) with size (2, 1) gives corners
            // (-1, -0.5) and (1, 0.5).
            var corner = -Sprite.Pivot * size;
            return new Bounds(new Vector3(corner, 0), new Vector3(corner + size, 0)).Transformed(Transform.ToWorld);
        }
    }
}
