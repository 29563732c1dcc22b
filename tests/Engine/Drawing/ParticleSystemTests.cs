/*
 * Checks how many particles a burst has emitted after several loops of a system.
 */
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Drawing;

public sealed class ParticleSystemTests : EngineTest
{
    [Theory]
    [InlineData(true, 9)]
    [InlineData(false, 3)]
    public void ParticleBurstRepeatsInEveryLoop(bool loops, int expected)
    {
        var system = new SceneObject("Confetti").Add<ParticleSystem>();
        system.Rate = 0;
        system.Duration = 1;
        system.Loop = loops;
        system.Bursts = [new ParticleBurst(0, 3)];
        // 2.5 seconds reach the bursts at 0, 1 and 2 seconds, giving 9 particles; without looping
        // only the first 3 appear.
        Step(25, seconds: 0.1f);
        Assert.Equal(expected, system.Count);
    }
}
