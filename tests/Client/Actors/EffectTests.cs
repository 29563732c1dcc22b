/*
 * Checks that a dying effect stops emitting but is deleted only after its last particles have
 * faded.
 */
using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Actors;

public sealed class EffectTests : HostTestBase
{
    [Fact]
    public void DyingEffectKeepsItsLastParticlesUntilTheyHaveFaded()
    {
        ContentPack.Put<ObjectTemplate>("Glitter", """
            { "components": [ { "type": "ParticleSystem", "Duration": 0.6, "Loop": true, "StartLifetime": 0.8, "Rate": 20 } ] }
            """);
        var effect = Effect.Spawn(new EmptyScope(), ContentPack.Load<ObjectTemplate>("Glitter")!, Vector3.Zero);
        Frames(10, 0.1f);
        effect.Die();
        Frames(4, 0.1f);
        Assert.False(effect.IsDeleted);
        var particles = effect.SceneObject.Get<ParticleSystem>()!;
        // At 20 per second and 0.8 s of life, about 16 particles are alive before the death. After
        // 0.4 s without new ones about 8 remain; continued emission would exceed 12.
        Assert.InRange(particles.Count, 1, 12);
        Frames(8, 0.1f);
        Assert.True(effect.IsDeleted);
    }
}
