namespace GameEngine;

/// <summary>Gives its ambient light to nearby lit renderers while the keyword "LIGHT_PROBES_ON" is set.</summary>
public sealed class LightProbe : Component
{
    /// <summary>The ambient light here.</summary>
    public Color Color { get; set; } = Color.White;

    internal override void OnActivated() => DrawingModule.Current.Probes.Add(this);

    internal override void OnDeactivated() => DrawingModule.Current.Probes.Remove(this);
}
