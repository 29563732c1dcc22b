using System.Collections.Generic;
using System.Globalization;
using GameEngine;

namespace Client.Activities.MushroomCollector.Variants;

/// <summary>
/// Shows three of the celebration's bursts side by side: with the number of particles that has been typed in, with half of it and with a third. Only
/// the gallery uses it.
/// </summary>
public sealed class MushroomVariantTester : ScriptComponent
{
    private const float SpacingMetres = 2;

    private readonly List<ParticleSystemController> _psControllers = [];

    /// <summary>A template with a particle-system controller.</summary>
    public ObjectTemplate WowMoment { get; set; } = null!;

    public UiButton Button { get; set; } = null!;

    public UiInputField InputText { get; set; } = null!;

    protected override void Begin() => Button.Clicked += Reset;

    private void Reset()
    {
        foreach (var controller in _psControllers)
            controller.Transform.Root.SceneObject.Destroy();
        _psControllers.Clear();

        var count = int.Parse(InputText.Text, CultureInfo.InvariantCulture);
        Spawn(count, null);
        Spawn(count / 2, -SpacingMetres);
        Spawn(count / 3, SpacingMetres);
        foreach (var controller in _psControllers)
            controller.SetGenocideDuration(_psControllers[0].TotalDuration);
    }

    /// <param name="x">The horizontal position of the burst; null for that of the template.</param>
    private void Spawn(int count, float? x)
    {
        var controller = WowMoment.Instantiate().GetBelow<ParticleSystemController>()[0];
        controller.SetParticleCount(count);
        if (x is { } side)
            controller.Transform.Root.Position = controller.Transform.Root.Position with { X = side };
        controller.ConfigureParticlesystem();
        _psControllers.Add(controller);
    }
}
