namespace GameEngine;

/// <summary>A directional light, which replaces the direction and colour of the environment's sun. It shines along the z axis of its object.</summary>
/// <remarks>No scene contains one at present.</remarks>
public sealed class Light : Component
{
    public Color Color { get; set; } = Color.FromHex("#FFF3D6");

    /// <summary>A factor on <see cref="SceneEnvironment.SunStrength"/>.</summary>
    public float Strength { get; set; } = 1;

    internal override void OnActivated() => DrawingModule.Current.Lights.Add(this);

    internal override void OnDeactivated() => DrawingModule.Current.Lights.Remove(this);
}
