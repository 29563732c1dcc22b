namespace GameEngine;

/// <summary>A colour by which a UI element's colours are multiplied. Fades change it and leave the element's own colour alone.</summary>
public sealed class UiTint : ScriptComponent
{
    public Color Color { get; set; } = Color.White;

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }
}
