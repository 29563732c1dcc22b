using System.Collections.Generic;
using GameEngine;

namespace Client.Activities.Drawing;

/// <summary>Pauses particle systems while their owner is suspended, and then resumes those that were playing.</summary>
internal sealed class ParticlePause(params ParticleSystem[] systems)
{
    private readonly List<ParticleSystem> _paused = [];

    public void Suspend()
    {
        foreach (var system in systems)
        {
            if (!system.Exists() || !system.SceneObject.ActiveInScene || !system.IsPlaying || system.IsPaused)
                continue;
            system.Pause();
            _paused.Add(system);
        }
    }

    public void Resume()
    {
        foreach (var system in _paused)
        {
            if (system.Exists())
                system.Play();
        }

        _paused.Clear();
    }
}
