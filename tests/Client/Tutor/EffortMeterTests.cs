using Client.GrowthMindset;
using Client.Screens.Common;
using Tests.Support;
using Xunit;

namespace Tests.Tutor;

public sealed class EffortMeterTests : EndToEndTestBase
{
    [Fact]
    public void EffortMeterShowsNoEffortForAnIdleChild()
    {
        Tutor.EnterHub();
        var sequence = Tutor.StartActivity().ActivitySequence;
        var effort = new EffortTracker(sequence);
        effort.Trackers.Add(new AbandonmentTracker(effort));
        Wait(20);
        Assert.False(Sees("EffortMeter"));
        EffortMeter.ToggleEffortMeter();
        Assert.False(Sees("TrafficLight_Effort"));
        Assert.True(Sees("TrafficLight_NoEffort"));
        Tap("TrafficLight_Confidence");
        Shot("effort");
        Assert.True(Shows(nameof(AbandonmentTracker)));
        Assert.True(All("Mark").Count > 40);
    }
}
