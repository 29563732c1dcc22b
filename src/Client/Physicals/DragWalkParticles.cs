/*
 * Switches one particle system on and off, with a flag that makes repeated calls harmless. Disable
 * leaves the object active, while StopInstant also hides it.
 */
using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>The particles at the pointer while it steers the player.</summary>
public sealed class DragWalkParticles(Scope scope) : Physical(scope)
{
    private ParticleSystem _particles = null!;
    private bool _enabled;

    public override object PrefabKey => Assets.Activities.Common.Physicals.DragWalkParticles;

    public void Enable()
    {
        if (_enabled)
            return;
        _enabled = true;
        // StopInstant may have deactivated the object, so it is activated before playing.
        SetActive(true);
        _particles.Play();
    }

    /// <summary>Stops the emission. Existing particles fade out.</summary>
    public void Disable()
    {
        if (!_enabled)
            return;
        _enabled = false;
        _particles.Stop();
    }

    public void StopInstant()
    {
        // Also clears the flag; otherwise the next Enable would return early and leave the object
        // hidden.
        Disable();
        SetActive(false);
    }

    public void SetPosition(Vector3 position) => Position = position;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _particles = SceneObject.Get<ParticleSystem>()!;
        _particles.Stop();
    }
}
