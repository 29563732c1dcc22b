using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class ParticleSystemControllerTests : HostTestBase
{
    [Fact]
    public void ParticleSystemControllerReportsTheEndOfEmissionAndShortensLifetimes()
    {
        var sparks = new SceneObject("Sparks") { Active = false };
        var system = sparks.Add<ParticleSystem>();
        system.Rate = 100;
        system.StartLifetime = 2;
        var controller = sparks.Add<ParticleSystemController>();
        sparks.Active = true;
        controller.SetGenocideDuration(1);
        var completed = 0;
        controller.EmissionComplete += () => completed++;

        Frames(5, 0.1f);
        Assert.Equal(0, completed);
        // Emission takes 0.55 s: half a second for 50 particles, and a little more. The last particle and one more second follow.
        Assert.Equal(3.55f, system.Duration);
        Frames(2, 0.1f);
        Assert.Equal(1, completed);
        Assert.False(system.Emission);
        Assert.Equal(2.55f, controller.TotalDuration);
        Assert.InRange(system.Count, 45, 60);
        Assert.Contains(system.Particles.ToArray(), static particle => particle.Remaining > 2.1f);
        Frames(5, 0.1f);
        Assert.All(system.Particles.ToArray(), static particle => Assert.True(particle.Remaining <= 2));

        // One second until the particles are ended, and the two that they have left.
        controller.ConfigureParticlesystem();
        Assert.Equal(3, system.StartLifetime.Max);
    }
}
