/*
 * Feeds positions along one axis to a VelocitySampler and compares its smoothed velocity with the
 * expected mean.
 */
using System.Numerics;
using Client.Activities.Monster.Inputs.Swipe;
using Tests.Support;
using Xunit;

namespace Tests.Monsters;

public sealed class VelocitySamplerTests : FlowTestBase
{
    /// <summary>
    /// In the third row the steps 9, 1 and 2 give velocities 18, 2 and 4; the last two average 3. A
    /// single position or a frame of zero length gives 0.
    /// </summary>
    [Theory]
    [InlineData(new[] { 3f }, 0.5f, 0)]
    [InlineData(new[] { 0f, 1 }, 0.5f, 2)]
    [InlineData(new[] { 0f, 9, 10, 12 }, 0.5f, 3)]
    [InlineData(new[] { 0f, 5, 5, 5 }, 0.5f, 0)]
    [InlineData(new[] { 0f, 1 }, 0, 0)]
    public void VelocitySamplerAveragesTheLastTwoFrames(float[] positions, float frameSeconds, float velocity)
    {
        var sampler = new VelocitySampler();
        foreach (var position in positions)
            sampler.AddPosition(Vector3.UnitX * position, frameSeconds);

        Assert.Equal(Vector3.UnitX * velocity, sampler.SmoothedVelocity);
    }
}
