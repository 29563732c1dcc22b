namespace GameEngine;

/// <summary>Cuts sprites to its own shape, or that shape out of them, as each sprite's <see cref="SpriteDrawer.MaskUse"/> says.</summary>
public sealed class SpriteMask : Component
{
    public Sprite? Sprite { get; set; }

    /// <summary>Pixels with less alpha are outside.</summary>
    public float AlphaCutoff { get; set; } = 0.2f;

    /// <summary>Whether only sprites between the two orders are cut.</summary>
    public bool HasRange { get; set; }

    /// <summary>Sprites of this order and below are not cut.</summary>
    public int BackOrder { get; set; }

    /// <summary>Sprites of this order and above are not cut.</summary>
    public int FrontOrder { get; set; }
}
