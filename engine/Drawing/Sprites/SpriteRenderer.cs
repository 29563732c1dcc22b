using System.Numerics;

namespace GameEngine;

/// <summary>Draws a sprite in the plane of its object.</summary>
public sealed class SpriteRenderer : Renderer
{
    /// <summary>The opacity from which on a pixel hides what is behind it.</summary>
    private const float HidingAlpha = 0.5f;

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

    private Matrix4x4 ToWorld => FlipX ? Matrix4x4.CreateScale(-1, 1, 1) * Transform.ToWorld : Transform.ToWorld;

    /// <summary>Whether an opaque part of the picture crosses a line from the ray's origin to its point at distance 1.</summary>
    /// <remarks>A sliced or tiled sprite counts as stretched.</remarks>
    internal bool IsCrossedBy(in Ray line)
    {
        if (!Sprite.Exists() || !Sprite.Texture.Exists() || Color.A < HidingAlpha || !Matrix4x4.Invert(ToWorld, out var toLocal))
            return false;
        var local = line.Transformed(toLocal);
        var distance = -local.Origin.Z / local.Direction.Z;
        if (distance is not (>= 0 and <= 1))
            return false;
        var place = local.PointAt(distance).AsVector2() / DrawnSize + Sprite.Pivot;
        if (!new Rect(Vector2.Zero, Vector2.One).Contains(place))
            return false;
        var texture = Sprite.Texture;
        var pixel = Sprite.Area.Position + place * Sprite.Area.Size;
        return texture.Sample(pixel.X / texture.Width, pixel.Y / texture.Height).A >= HidingAlpha;
    }

    internal override void Collect(DrawList list)
    {
        if (!Sprite.Exists() || !Sprite.Texture.Exists() || SharedMaterial is not { } material || Color.A <= 0)
            return;
        var opacity = RevealsFocus ? FocusHole.OpacityAt(Bounds.Centre, list.Camera) : 1;
        var color = Color with { A = Color.A * opacity };
        SpriteGeometry.Add(list, Sprite, Mode, DrawnSize, ToWorld, material, color, OrderIn(list, material));
        list.Last.MaskUse = MaskUse;
    }
}
