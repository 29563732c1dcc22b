/*
 * Plays the breathing exercise, takes pictures of two phases, and checks that it is still running
 * after them and then ends by itself.
 */
using Client.Activities.Mindfulness;
using Client.Learning;
using Tests.Support;
using Xunit;

namespace Tests.Activities;

public sealed class MindfulnessTests : PlayedActivity
{
    [Fact]
    public void MindfulBreathingRunsToItsEnd()
    {
        Play<MindfulnessActivity>(EngineActivityType.MindfulBreathing);
        ShotAfter("breathe-in", seconds: 15.5f);
        ShotAfter("breathe-out", seconds: 4);
        Assert.True(Sequence.IsRunning);
        UntilOver(seconds: 45);
    }
}
