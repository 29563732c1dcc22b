/*
 * Follows a ParticleSystemController in steps of 0.1 s through the emission and past its end.
 * CreateSparks sets up 100 particles a second that live for 2 s, and a genocide duration of 1 s;
 * the controller derives the system's duration and lifetimes from these.
 */
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class ParticleSystemControllerTests : HostTestBase
{
    [Fact]
    public void ParticleSystemControllerReportsTheEndOfEmissionAndShortensLifetimes()
    {
        var controller = CreateSparks(out var system);
        var completed = 0;
        controller.EmissionComplete += () => completed++;

        Frames(5, 0.1f);
        Assert.Equal(0, completed);
        // 0.55 s of emission (half a second for 50 particles, and a margin), 2 s for the last particle, and 1 s more.
        Assert.Equal(3.55f, system.Duration);
        // The clock goes from 0.5 s to 0.7 s and passes the end of emission at 0.55 s.
        Frames(2, 0.1f);
        Assert.Equal(1, completed);
        Assert.False(system.Emission);
        Assert.Equal(2.55f, controller.TotalDuration);
        Assert.Equal(50, system.Count);
        Assert.Contains(system.Particles.ToArray(), static particle => particle.Remaining > 2.1f);
        Frames(5, 0.1f);
        // Without the cut, a particle emitted at 0.5 s with 3 s to live would have 2.3 s left now,
        // at 1.2 s.
        Assert.All(system.Particles.ToArray(), static particle => Assert.True(particle.Remaining <= 2));
    }

    [Fact]
    public void ParticleSystemControllerLengthensTheLifetimeOnlyOnce()
    {
        var controller = CreateSparks(out var system);
        Frames(1, 0.1f);
        controller.ConfigureParticlesystem();
        // The controller waits for 1 s, and then gives every particle another 2 s.
        Assert.Equal(3, system.StartLifetime.Max);
    }

    private static ParticleSystemController CreateSparks(out ParticleSystem system)
    {
        var sparks = new SceneObject("Sparks") { Active = false };
        system = sparks.Add<ParticleSystem>();
        system.Rate = 100;
        system.StartLifetime = 2;
        var controller = sparks.Add<ParticleSystemController>();
        // Activated only now, so that the controller starts with the rate and lifetime in place.
        sparks.Active = true;
        controller.SetGenocideDuration(1);
        return controller;
    }
}
