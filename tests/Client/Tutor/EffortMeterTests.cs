using Client.GrowthMindset;
using Client.Screens.Common;
using Tests.Support;
using Xunit;

namespace Tests.Tutor;

public sealed class EffortMeterTests : EndToEndTestBase
{
    [Fact]
    public void EffortMeterShowsNoEffortForAnIdleChildAndPlotsEverySecond()
    {
        const int Seconds = 20;
        Tutor.EnterHub();
        var sequence = Tutor.StartActivity().ActivitySequence;
        var effort = new EffortTracker(sequence);
        effort.Trackers.Add(new AbandonmentTracker(effort));
        Wait(Seconds);
        Assert.False(Sees("EffortMeter"));
        EffortMeter.ToggleEffortMeter();
        Assert.False(Sees("TrafficLight_Effort"));
        Assert.True(Sees("TrafficLight_NoEffort"));
        Tap("TrafficLight_Confidence");
        Shot("effort");
        Assert.True(Shows(nameof(AbandonmentTracker)));
        // The tracker and the weighted effort each have a dot for every second, and lines join those of the effort.
        Assert.True(All("Mark").Count > 2 * Seconds);
    }
}
