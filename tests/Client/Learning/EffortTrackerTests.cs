using System.Numerics;
using Client.GrowthMindset;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Learning;

public sealed class EffortTrackerTests : HostTestBase
{
    private readonly EmptyScope _activity;
    private readonly EffortTracker _effort;

    public EffortTrackerTests()
    {
        _activity = new EmptyScope();
        _effort = new EffortTracker(_activity);
        _effort.Trackers =
            [new AbandonmentTracker(_effort), new IntentionalFailureTracker(_effort), new TouchLocationTracker(_effort), new QuickResponseTracker()];
    }

    /// <summary>The opinions are those about absence, deliberate mistakes and taps in one place. A plus means that the child makes an effort.</summary>
    [Theory]
    [InlineData(2, 400, "+++", true)]
    [InlineData(0.1f, 0, "+--", null)]
    [InlineData(60, 0, "-+-", false)]
    public void EffortTrackerTellsCalmTapsFromHammeringAndAbsence(float secondsApart, float pixelsApart, string opinions, bool? isEffort)
    {
        Assert.True(_effort.OverallEffort);
        for (var tap = 0; tap * secondsApart < 60; tap++)
        {
            InputFeed.Tap(new Vector2(100 + tap % 2 * pixelsApart));
            Frames((int)(secondsApart * 40), 0.025f);
        }

        Assert.Equal(opinions, string.Concat(_effort.Trackers[..3].ConvertAll(static tracker => tracker.Intervals[^1].DemonstratedEffort ? '+' : '-')));
        Assert.Equal(opinions[0] == '-', _effort.IsAbandoned);
        // Rapid taps in one place show that the child is present but not trying, so the evidence is balanced.
        if (isEffort == null)
            Assert.Equal(0, _effort.AverageWeightedConfidence[^1].B, 0.05f);
        else
            Assert.Equal(isEffort, _effort.OverallEffort);
    }

    [Fact]
    public void EffortTrackerStopsWithItsActivity()
    {
        Frames(25, 0.1f);
        _activity.Delete();
        Frames(25, 0.1f);
        Assert.Equal(2, _effort.AverageWeightedConfidence.Count);
        Assert.Equal(2, _effort.Trackers[0].Intervals.Count);
    }
}
