namespace GameEngine;

/// <summary>Defines the ambient light at its object's position, while the keyword "LIGHT_PROBES_ON" is set.</summary>
/// <remarks>Every lit mesh receives a mix of the probes nearest to it, at any distance. No scene has light probes at present.</remarks>
public sealed class LightProbe : Component
{
    /// <summary>The colour of the ambient light.</summary>
    public Color Color { get; set; } = Color.White;

    internal override void OnActivated() => DrawingModule.Current.Probes.Add(this);

    internal override void OnDeactivated() => DrawingModule.Current.Probes.Remove(this);
}
