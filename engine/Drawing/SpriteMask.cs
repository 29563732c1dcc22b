namespace GameEngine;

/// <summary>Cuts sprites to its own shape, or that shape out of them, as each sprite's <see cref="SpriteRenderer.MaskUse"/> says.</summary>
public sealed class SpriteMask : Component
{
    private static readonly Material Stencil = new(Shader.Find("StencilNoColor")!);

    public Sprite? Sprite { get; set; }

    /// <summary>Pixels with less alpha are outside.</summary>
    public float AlphaCutoff { get; set; } = 0.2f;

    /// <summary>Whether only sprites between the two orders are cut.</summary>
    public bool HasRange { get; set; }

    /// <summary>Sprites of this order and below are not cut.</summary>
    public int BackOrder { get; set; }

    /// <summary>Sprites of this order and above are not cut.</summary>
    public int FrontOrder { get; set; }

    internal bool Cuts(int order) => !HasRange || (order > BackOrder && order < FrontOrder);

    internal void Collect(DrawList list)
    {
        if (Sprite is not { } sprite || !sprite.Texture.Exists())
            return;
        SpriteGeometry.Add(list, sprite, Transform.ToWorld, Stencil, default);
        list.LastIsMask(this);
    }

    internal override void OnActivated() => DrawingModule.Current.Masks.Add(this);

    internal override void OnDeactivated() => DrawingModule.Current.Masks.Remove(this);
}
