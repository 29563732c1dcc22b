namespace GameEngine;

/// <summary>Clips sprites to the inside or outside of its shape, according to their <see cref="SpriteRenderer.MaskUse"/>.</summary>
public sealed class SpriteMask : Component
{
    private static readonly Material StencilMaterial = new(Shader.Find("StencilNoColor")!);

    public Sprite? Sprite { get; set; }

    /// <summary>The alpha below which a pixel of the sprite is outside the mask.</summary>
    public float AlphaCutoff { get; set; } = 0.2f;

    /// <summary>Whether only sprites between <see cref="BackOrder"/> and <see cref="FrontOrder"/> are masked.</summary>
    public bool HasRange { get; set; }

    /// <summary>The sorting order up to which sprites are not masked.</summary>
    public int BackOrder { get; set; }

    /// <summary>The sorting order from which sprites are not masked.</summary>
    public int FrontOrder { get; set; }

    /// <summary>Whether the mask applies to sprites of a sorting order.</summary>
    internal bool Affects(int order) => !HasRange || (order > BackOrder && order < FrontOrder);

    internal void Collect(DrawList list)
    {
        if (Sprite is not { } sprite || !sprite.Texture.Exists())
            return;
        SpriteGeometry.Add(list, sprite, Transform.ToWorld, StencilMaterial, default);
        list.TurnLastIntoMask(this);
    }

    internal override void OnActivated() => DrawingModule.Current.Masks.Add(this);

    internal override void OnDeactivated() => DrawingModule.Current.Masks.Remove(this);
}
