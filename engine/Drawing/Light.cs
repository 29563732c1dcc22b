namespace GameEngine;

/// <summary>The sun of a scene: it shines along the z axis of its object.</summary>
public sealed class Light : Component
{
    public Color Color { get; set; } = Color.FromHex("#FFF3D6");

    public float Strength { get; set; } = 1;

    internal override void CameAlive() => DrawingModule.Current.Lights.Add(this);

    internal override void WentDormant() => DrawingModule.Current.Lights.Remove(this);
}
