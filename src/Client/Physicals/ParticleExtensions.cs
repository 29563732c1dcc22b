using System;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>Extension methods for physicals that consist of particles.</summary>
internal static class ParticleExtensions
{
    /// <summary>The least time that the last particles get to disappear, in seconds.</summary>
    private const float MinimumFadeSeconds = 1;

    /// <summary>Stops the emission, and deletes the physical when its last particles have had time to disappear.</summary>
    public static void DeleteAfterFading(this Physical particles)
    {
        var seconds = MinimumFadeSeconds;
        foreach (var system in particles.SceneObject.GetBelow<ParticleSystem>(inactiveToo: true))
        {
            system.Emission = false;
            seconds = Math.Max(seconds, Math.Max(system.Duration, system.StartLifetime.Max));
        }

        particles.NewScheduleOncef(seconds, particles.Delete);
    }
}
