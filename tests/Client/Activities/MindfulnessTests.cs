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
        Wait(15.5f);
        Shot("breathe-in");
        Wait(4);
        Shot("breathe-out");
        Assert.True(Sequence.IsRunning);
        UntilOver(seconds: 45);
    }
}
