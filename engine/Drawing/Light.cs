namespace GameEngine;

/// <summary>The directional light of a scene, which shines along the z axis of its object.</summary>
public sealed class Light : Component
{
    public Color Color { get; set; } = Color.FromHex("#FFF3D6");

    public float Strength { get; set; } = 1;

    internal override void OnActivated() => DrawingModule.Current.Lights.Add(this);

    internal override void OnDeactivated() => DrawingModule.Current.Lights.Remove(this);
}
