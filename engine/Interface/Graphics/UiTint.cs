namespace GameEngine;

/// <summary>A second colour that multiplies what an element draws. Fades write it; the element's own colour stays.</summary>
public sealed class UiTint : ScriptComponent
{
    public Color Color { get; set; } = Color.White;

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }
}
