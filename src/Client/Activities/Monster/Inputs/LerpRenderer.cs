using System.Globalization;
using System.Numerics;
using GameEngine;

namespace Client.Activities.Monster.Inputs;

/// <summary>Shows and scales one renderer of a spell effect according to that effect's emission.</summary>
/// <param name="tiebreaker">Whether the renderer is shown at an emission of exactly one half.</param>
public sealed class LerpRenderer(Renderer renderer, Vector3 minScale, Vector3 maxScale, bool tiebreaker)
{
    private const float Threshold = 0.5f;

    public Renderer Renderer { get; } = renderer;

    /// <summary>The local scale at emission 0.</summary>
    public Vector3 MinScale { get; } = minScale;

    /// <summary>The local scale at emission 1.</summary>
    public Vector3 MaxScale { get; } = maxScale;

    public float Emission
    {
        set
        {
            // The name shows the emission to a developer who inspects the scene.
            Renderer.SceneObject.Name = value.ToString(CultureInfo.InvariantCulture);
            Renderer.Enabled = tiebreaker ? value >= Threshold : value > Threshold;
            if (Renderer.Enabled)
                Renderer.Transform.LocalScale = Vector3.Lerp(MinScale, MaxScale, value);
        }
    }
}
