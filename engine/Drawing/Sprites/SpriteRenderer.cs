/*
 * Draws a sprite by passing its size, matrix, material and tint to SpriteGeometry in Collect.
 * Bounds and Collect both use DrawnSize and ToWorld, so the box agrees with the quads as long as
 * size and mirroring are changed only there.
 */
using System.Numerics;

namespace GameEngine;

/// <summary>Draws a sprite in the plane of its object.</summary>
public sealed class SpriteRenderer : Renderer
{
    private static readonly Material DefaultMaterial = new(Shader.Find("SpriteShader")!, "Sprite");

    public SpriteRenderer() => SharedMaterial = DefaultMaterial;

    public Sprite? Sprite { get; set; }

    public Color Color { get; set; } = Color.White;

    public SpriteMode Mode { get; set; }

    /// <summary>The size in metres of a sliced or tiled sprite.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>Whether the sprite is mirrored horizontally about its pivot.</summary>
    public bool FlipX { get; set; }

    public MaskUse MaskUse { get; set; }

    public override Bounds Bounds
    {
        get
        {
            if (Sprite == null)
                return new Bounds(Transform.Position, Transform.Position);
            var corner = -Sprite.Pivot * DrawnSize;
            return new Bounds(new Vector3(corner, 0), new Vector3(corner + DrawnSize, 0)).Transformed(ToWorld);
        }
    }

    private Vector2 DrawnSize => Mode == SpriteMode.Simple && Sprite != null ? Sprite.Size : Size;

    /// <summary>
    /// The scale stands on the left and so applies first, in local space, where the pivot is the
    /// origin; on the right it would mirror the object's world position too.
    /// </summary>
    private Matrix4x4 ToWorld => FlipX ? Matrix4x4.CreateScale(-1, 1, 1) * Transform.ToWorld : Transform.ToWorld;

    internal override void Collect(DrawList list)
    {
        if (!Sprite.Exists() || !Sprite.Texture.Exists() || SharedMaterial is not { } material || Color.A <= 0)
            return;
        var opacity = RevealsFocus ? FocusHole.OpacityAt(Bounds.Centre, list.Camera) : 1;
        // Fades a copy, so the Color property keeps its own alpha.
        var color = Color with { A = Color.A * opacity };
        SpriteGeometry.Add(list, Sprite, Mode, DrawnSize, ToWorld, material, color, OrderIn(list, material));
        // Must directly follow Add, because it changes the list's last entry.
        list.Last.MaskUse = MaskUse;
    }
}
